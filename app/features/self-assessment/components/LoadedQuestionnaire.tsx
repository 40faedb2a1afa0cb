import type { ComponentProps } from 'react';

import { Loaded } from '@/components/loading/Loaded';
import { Questionnaire, type Question } from '@/components/questionnaire';
import { useScreenTag } from '@/core/analytics';
import type { Progress } from '@/core/loading/progress';

import { AssessmentHeading } from './AssessmentHeading';

interface Props<Row> extends Omit<ComponentProps<typeof Questionnaire>, 'data'> {
  name: Parameters<typeof useScreenTag>[0];
  list: { rows?: Row[]; progress: Progress; onReload: () => void };
  toQuestions: (rows: Row[]) => Question[];
}

/** Questions of the app itself about what the server offers. */
export function LoadedQuestionnaire<Row>({ name, list, toQuestions, ...props }: Props<Row>) {
  useScreenTag(name);
  return (
    <Loaded shape="question" value={list.rows} progress={list.progress} onReload={list.onReload}>
      {(rows) => (
        <Questionnaire {...props} hideQuestionCount data={toQuestions(rows)}>
          <AssessmentHeading />
        </Questionnaire>
      )}
    </Loaded>
  );
}
