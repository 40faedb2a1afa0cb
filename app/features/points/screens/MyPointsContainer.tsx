/*
 * Loads the user's result and decides what the points page shows: MyStanding when there is one, or
 * a notice that no session runs. A failed request reaches neither, since `Loaded` calls the
 * function below only with a result.
 */
import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { Notice } from '@/components/loading/Notice';
import { useRecord } from '@/core/loading/loaded';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestUserPoint } from '../actions';
import { MyStanding } from '../components/MyStanding';

export default function MyPointsContainer() {
  const t = useTexts();
  const standing = useRecord(requestUserPoint, {}, { reload: 'always' });
  // The keys are counted because an empty object is truthy; a plain check of `userPoint` would
  // show an empty standing.
  return (
    <Screen title={t('points.my_points.title')}>
      <Loaded {...standing}>
        {(userPoint) =>
          Object.keys(userPoint).length > 0 ? (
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
