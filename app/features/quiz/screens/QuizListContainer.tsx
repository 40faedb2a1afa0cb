/*
 * Shows the quizzes of one tab at a time. The tabs load first, and their statuses decide which
 * list is requested, so the second request depends on the first. A `quizId` in the route also
 * loads that quiz and opens it over the list.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { AboveList } from '@/components/lists/AboveList';
import { ChipList } from '@/components/lists/ChipList';
import { List } from '@/components/lists/List';
import { useList } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { QuizListItem } from '../components/QuizListItem';
import { openQuiz } from '../open-quiz';
import type { QuizSummary } from '../types';
import { useForgettingAnswers } from '../use-forgetting-answers';

/**
 * The keys are plain strings from the backend, so a lookup may find nothing. The chip then shows
 * the status itself.
 */
const tabTitles: Record<
  string,
  'auction.upcoming' | 'auction.ongoing' | 'auction.completed' | undefined
> = {
  UPCOMING: 'auction.upcoming',
  ONGOING: 'auction.ongoing',
  COMPLETED: 'auction.completed',
};
const emptyTexts: Record<string, 'quiz.error.ONGOING' | 'quiz.error.COMPLETED' | undefined> = {
  ONGOING: 'quiz.error.ONGOING',
  COMPLETED: 'quiz.error.COMPLETED',
};

const renderQuiz = (quiz: QuizSummary) => <QuizListItem quiz={quiz} />;

export default function QuizListContainer({ route: { params } }: ScreenProps<'QuizListContainer'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { isOnTop } = useThisScreen();
  const tabs = useList(actions.requestQuizCategories, {}, { reload: 'always' });
  const [chosen, setChosen] = useState<string>();
  // Until the user picks a tab, the first one counts. It is derived here and not stored, so it
  // follows the tabs when they load.
  const status = chosen ?? tabs.rows?.[0]?.status;
  // Without a status there is nothing to ask for yet, so `false` takes the place of the
  // parameters.
  const quizzes = useList(actions.requestQuizList, status ? { status } : false);

  useForgettingAnswers();
  // Every link sets new parameters, even if the list is already open.
  useEffect(() => {
    if (!params?.quizId) return;
    // The quiz opens only if it was found and the user has not gone to another screen while it
    // loaded.
    const callback = ({ data }: { data?: QuizSummary }) => {
      if (data && isOnTop()) openQuiz(data);
    };
    dispatch(actions.requestQuizDetails({ id: params.quizId, callback }));
  }, [params, isOnTop, dispatch]);

  const reload = () => {
    tabs.onReload();
    quizzes.onReload();
  };
  // Before a status is known, the list shows the progress of the tabs. Its rows stay undefined
  // while the tabs are missing and become an empty array once they have loaded with none in them.
  const shown = status
    ? quizzes
    : { rows: tabs.rows && [], progress: tabs.progress, onMore: undefined };
  return (
    <Screen title={t('quiz.title')}>
      {tabs.rows?.length !== 0 && (
        <AboveList wide>
          <ChipList
            data={(tabs.rows ?? []).map(({ status: id, value }) => {
              const title = tabTitles[id];
              return { id, title: title ? t(title) : id, count: value, selected: id === status };
            })}
            onSelectChip={({ id }) => setChosen(id)}
          />
        </AboveList>
      )}
      <List
        {...shown}
        ahead={2}
        key={status}
        onReload={reload}
        renderRow={renderQuiz}
        emptyPicture={Images.illustration.news_articles.empty_list}
        emptyText={t(emptyTexts[status ?? ''] ?? 'general.no_data')}
      />
    </Screen>
  );
}
