/*
 * Turns the verdict on a claim into the fields of an alert, and builds the question asked before a
 * deletion. In `verdictAlert` the refusals become an alert with a single OK button, while the two
 * confirming verdicts go on to `question`, whose yes button runs `onConfirm`. Both ways pass
 * through `worded`, so title and text are drawn by `ClaimWords`; `removalAlert` uses a plain title
 * and body instead. Nothing is displayed from here: the functions only return partial alerts.
 */
import type { Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate as t } from '@/i18n';

import type { Reimbursement } from './claim-actions';
import { boldAmount, type Verdict } from './claim-amounts';
import { titleOf } from './claim-categories';
import type { ClaimFormCategory } from './claim-types';
import { ClaimWords } from './components/ClaimWords';

/** `customBody` shows the title. `title` is for screen readers. */
const worded = (
  title: string,
  text: string | undefined,
  isError: boolean,
  more: Partial<Alert>,
): Partial<Alert> => ({
  type: 'GENERAL_CLOSABLE',
  title,
  customBody: <ClaimWords title={title} text={text} isError={isError} />,
  ...more,
});

/**
 * Passes on no press handler, so a refusal can never run `onConfirm`. Without a text, the title
 * stands alone.
 */
const refusal = (title: string, text?: string) =>
  worded(title, text, true, {
    icon: Images.illustration.meeting_rooms.warning,
    primaryButtonTitle: t('general.ok'),
  });

interface ClaimCheck {
  type: ClaimFormCategory;
  isUpdate: boolean;
  funds: Reimbursement;
  /** The amount claimed for the category before, and by how much it changes. */
  earlier: number;
  change: number;
  /** The server's own words. */
  message?: string;
  /**
   * Runs only from the yes button of `question`.
   */
  onConfirm: () => void;
}

/** The alert after the amount check, or after a refused claim. */
export function verdictAlert(verdict: Verdict, asked: ClaimCheck): Partial<Alert> {
  const { type, funds, message = '' } = asked;
  // Without an entitlement `flexFund` stays undefined, which `boldAmount` shows as 0.
  const { flexFund, llpFund = 0 } = funds.entitlement ?? {};
  // A fund below zero is shown as 0, in line with `judge`, which lets such a fund pay for nothing.
  const llp = boldAmount(Math.max(0, llpFund));
  switch (verdict) {
    // The figure comes from `spending.remainingFund`, whereas the flex and LLP cases read the
    // entitlement.
    case 'totalExceeded':
      return refusal(
        t('claims.alert.exceeded', { category: t(titleOf(type)) }),
        `${t('claims.alert.exceeded_pre_desc')} ${boldAmount(funds.spending?.remainingFund)}. ${t('claims.alert.exceeded_post_desc')}`,
      );
    case 'flexExceeded':
      return refusal(
        t('claims.alert.exceeded_flex'),
        `${t('claims.alert.exceeded_flex_pre_desc')} ${boldAmount(flexFund)}. ${t('claims.alert.exceeded_post_desc')}`,
      );
    case 'halfExceeded':
      return refusal(
        t('claims.alert.exceeded_flex_llp'),
        `${t('claims.alert.exceeded_flex_pre_llp_desc')} ${llp}. ${t('claims.alert.exceeded_post_flex_llp_desc')}`,
      );
    case 'llpInsufficient':
      return refusal(
        t('claims.alert.exceeded_flex_combined'),
        `${t('claims.alert.exceeded_flex_pre_combined_desc')} ${llp}. ${t('claims.alert.exceeded_post_flex_combined_desc')}`,
      );
    case 'usedUp':
      return refusal(t('claims.alert.fully_utilized'));
    // The one case that shows the server's message: "A. B" gives the text "B", and a message
    // without a full stop gives no text.
    case 'flexAndHalfExceeded':
      return refusal(
        t('claims.alert.exceeded_flex_claim_flex_plus_llp_pre'),
        // The first sentence says the same as the title.
        message.includes('.') ? message.slice(message.indexOf('.') + 1).trim() : undefined,
      );
    // Reached by `confirm` and `confirmFlex`. A new verdict without a case of its own would land
    // here too and be asked as a plain confirmation.
    default:
      return question(verdict === 'confirmFlex', asked);
  }
}

function question(
  isFromFlex: boolean,
  { isUpdate, funds, earlier, change, onConfirm }: ClaimCheck,
) {
  const { llpFund = 0 } = funds.entitlement ?? {};
  const total = boldAmount(earlier + change);
  // The part of the increase beyond the LLP fund: with 5 claimed earlier, a change of 20 and a
  // fund of 12, `total` is 25 and `rest` is 8. Only the flex wording uses the two.
  const rest = boldAmount(Math.abs(change - llpFund));
  const text = isFromFlex
    ? `${t('claims.alert.llp_pre')} ${total} ${t('claims.alert.llp_mid')} ${rest}. ${t('claims.alert.llp_post')}`
    : t('claims.alert.add_list_desc');
  return worded(
    `${t(isUpdate ? 'claims.alert.update_list' : 'claims.alert.add_list')}?`,
    text,
    false,
    {
      icon: Images.illustration.coaching_and_mentoring.submission_confirmation,
      primaryButtonTitle: t('general.yes'),
      secondaryButtonTitle: t('general.no'),
      invertButtonOrder: true,
      onPressPrimaryButton: onConfirm,
    },
  );
}

/** Asks before something is deleted. "No" comes first when it is a whole category. */
export const removalAlert = (
  what: 'remove_the_category' | 'remove_the_attachment',
  onConfirm: () => void,
): Partial<Alert> => ({
  type: 'GENERAL_CLOSABLE',
  icon: Images.illustration.coaching_and_mentoring.submission_confirmation,
  title: `${t(`claims.alert.${what}`)}?`,
  body: t('claims.alert.remove_the_attachment_desc'),
  invertButtonOrder: true,
  deleteButton: true,
  ...(what === 'remove_the_category'
    ? {
        primaryButtonTitle: t('general.no'),
        secondaryButtonTitle: t('general.yes'),
        secondaryActs: true,
        onPressSecondaryButton: onConfirm,
      }
    : {
        primaryButtonTitle: t('general.yes'),
        secondaryButtonTitle: t('general.no'),
        onPressPrimaryButton: onConfirm,
      }),
});
