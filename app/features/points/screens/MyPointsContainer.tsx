import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { Notice } from '@/components/loading/Notice';
import { useLoading } from '@/core/navigation';
import { useProgress } from '@/core/progress';
import { useSelector } from '@/core/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestUserPoint } from '../actions';
import { MyStanding } from '../components/MyStanding';

export default function MyPointsContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const value = useSelector(({ myPointsReducer }) => myPointsReducer.userPoint);
  const progress = useProgress(requestUserPoint);
  const load = useCallback(() => dispatch(requestUserPoint({ isAwaited: true })), [dispatch]);
  useLoading(load);
  return (
    <Screen title={t('points.my_points.title')}>
      <Loaded value={value} progress={progress} onRetry={load}>
        {(userPoint) =>
          userPoint ? (
            <MyStanding userPoint={userPoint} />
          ) : (
            <Notice
              picture={Images.illustration.news_articles.empty_list}
              title={t('points.my_points.not_running')}
              text={t('points.my_points.not_running_sub')}
            />
          )
        }
      </Loaded>
    </Screen>
  );
}
