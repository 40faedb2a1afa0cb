/*
 * Joins a list that is loaded from the backend with the questionnaire component. The caller says
 * through `toQuestions` how rows become questions, so one view serves different kinds of rows.
 */
import type { ComponentProps } from 'react';

import { Loaded } from '@/components/loading/Loaded';
import { Questionnaire, type Question } from '@/components/questionnaire';
import { useScreenTag } from '@/core/analytics';
import type { Progress } from '@/core/loading/progress';

import { AssessmentHeading } from './AssessmentHeading';

/**
 * `data` is left out because it is derived from the rows here.
 */
interface Props<Row> extends Omit<ComponentProps<typeof Questionnaire>, 'data'> {
  name: Parameters<typeof useScreenTag>[0];
  list: { rows?: Row[]; progress: Progress; onReload: () => void; isStale: boolean };
  toQuestions: (rows: Row[]) => Question[];
}

/** The app's own questions, with answers from the backend. */
export function LoadedQuestionnaire<Row>({ name, list, toQuestions, ...props }: Props<Row>) {
  // Runs outside `Loaded`, so the screen is tagged even while the rows are still loading.
  useScreenTag(name);
  return (
    <Loaded shape="question" {...list} value={list.rows}>
      {(rows) => (
        <Questionnaire {...props} hideQuestionCount data={toQuestions(rows)}>
          <AssessmentHeading />
        </Questionnaire>
      )}
    </Loaded>
  );
}
