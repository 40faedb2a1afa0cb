/*
 * Turns the error code of a refused seat into a reason, and the reason into a picture, a heading
 * and a text. The two buttons leave the next step to the parent.
 */
import { Button } from '@/components/buttons/Button';
import { useScreenTag } from '@/core/analytics';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { SELF_ASSESSMENT } from '../test-ids';
import type { ShuttleRefusal } from '../types';
import { StepCard } from './StepCard';

interface Props extends ShuttleRefusal {
  /**
   * Bound to the filled primary button, while `onChangeService` belongs to the plain one below it.
   */
  onChangeMode: () => void;
  onChangeService: () => void;
}

/**
 * The values are also parts of the text keys, so renaming one means renaming its texts.
 */
const reasons = { 20004: 'time_limit', 20005: 'double_reserve', 20006: 'quota_exceeded' } as const;

/**
 * The comparisons narrow the number to the three known codes, which lets TypeScript accept it as
 * an index. A missing or unknown code gives 'general'. A new code has to be added both here and in
 * `reasons`.
 */
const reasonOf = (errorCode?: number) =>
  errorCode === 20004 || errorCode === 20005 || errorCode === 20006
    ? reasons[errorCode]
    : 'general';

/** Says why there is no seat, and offers other ways. */
export function ShuttleCarFailureView({ errorCode, timeLimitEnd, ...props }: Props) {
  const t = useTexts();
  const reason = reasonOf(errorCode);
  const pictures = Images.illustration.self_assessment;
  // Needs an entry for each reason, 'general' included.
  const picture = {
    time_limit: pictures.shuttle_car_time_limitation,
    double_reserve: pictures.shuttle_car_confirmation,
    quota_exceeded: pictures.shuttle_car_confirmation,
    general: pictures.shuttle_car_error,
  }[reason];
  // Only this text takes a parameter. If `timeLimitEnd` is missing or empty, the user reads 16:00
  // as the limit.
  const text =
    reason === 'time_limit'
      ? t('self_assessment.shuttle_car_error.time_limit.body', { limit: timeLimitEnd || '16:00' })
      : t(`self_assessment.shuttle_car_error.${reason}.body`);
  const ids = SELF_ASSESSMENT.SELF_ASSESSMENT_FAILURE_VIEW;
  useScreenTag('Shuttle Car Failure View');
  return (
    <StepCard
      isRefusal
      picture={picture}
      title={t(`self_assessment.shuttle_car_error.${reason}.heading`)}
      text={text}
    >
      <Button filled testID={ids.BTN_YES} onPress={props.onChangeMode}>
        {t('self_assessment.shuttle_car_error.primary_btn')}
      </Button>
      <Button testID={ids.BTN_NO} onPress={props.onChangeService}>
        {t('self_assessment.shuttle_car_error.secondary_btn')}
      </Button>
    </StepCard>
  );
}
