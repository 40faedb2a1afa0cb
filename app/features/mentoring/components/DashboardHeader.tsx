/*
 * Lays out the top of the mentoring dashboard: the welcome card, the ways to the student and
 * mentor pages, the spotlight on mentors, and the choice of topic beside the search button. It
 * holds no state: the chosen topic and the data come from the parent, and a new choice goes back
 * through `onSelectTopic`. The other buttons navigate by themselves.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { FieldLabel } from '@/components/fields/Field';
import { Subtitle } from '@/components/text/Typography';
import { navigateToMentorProgram } from '@/core/navigation/destinations';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { navigateToSessionSearch, navigateToStudentProfileContainer } from '../routes';
import { MENTORING_DASHBOARD_ALL, type SessionCategory } from '../types';
import { MentoringEntryButton } from './MentoringEntryButton';
import { MentoringWelcomeCard } from './MentoringWelcomeCard';
import { MentorSpotlight } from './MentorSpotlight';

interface Props {
  /**
   * Passed on to the spotlight untouched, so its type is taken from that component and follows its
   * changes.
   */
  mentors: ComponentProps<typeof MentorSpotlight>;
  /**
   * May be missing, for instance before it has been loaded. The dropdown then offers just the
   * entry for all topics.
   */
  categories?: SessionCategory[];
  /**
   * While this is undefined, the dropdown has no value and gets the placeholder text.
   */
  topic?: SessionCategory;
  /**
   * Receives only `id` and `name`; other fields of the chosen entry are not passed on.
   */
  onSelectTopic: (topic: SessionCategory) => void;
}

/** Everything above the sessions on the dashboard. */
export function DashboardHeader({ mentors, categories = [], topic, onSelectTopic }: Props) {
  const t = useTexts();
  // Choosing everything is modelled as a category of its own, placed first, so the parent gets the
  // same shape for each choice. It has to be recognized by its id, because the name depends on the
  // language.
  const all: SessionCategory = {
    id: MENTORING_DASHBOARD_ALL,
    name: t('coaching_and_mentoring.all'),
  };
  return (
    <View style={styles.header}>
      <MentoringWelcomeCard />
      <View style={styles.entries}>
        <MentoringEntryButton
          text={t('coaching_and_mentoring.dashboard.student')}
          image={Images.icons.mentoring.student}
          onPress={() => navigateToStudentProfileContainer()}
        />
        <MentoringEntryButton
          text={t('coaching_and_mentoring.dashboard.mentor')}
          image={Images.icons.mentoring.mentor}
          onPress={() => navigateToMentorProgram()}
        />
      </View>
      <MentorSpotlight {...mentors} />
      <Subtitle role="heading" weight="bold">
        {t('coaching_and_mentoring.dashboard.list_sessions')}
      </Subtitle>
      <View style={styles.search}>
        <View style={styles.topic}>
          <FieldLabel value={t('coaching_and_mentoring.create_session.category.title')}>
            <CustomDropdown
              blurBackground
              data={[all, ...categories]}
              value={topic?.name}
              placeholderText={t('coaching_and_mentoring.dashboard.select_topic')}
              onValueChange={({ id, name }) => onSelectTopic({ id, name })}
            />
          </FieldLabel>
        </View>
        <IconButton
          label={t('coaching_and_mentoring.session_search.title')}
          icon={Images.icons.general.ic_search}
          color={Colors.PRIMARY_COLOR}
          onPress={() => navigateToSessionSearch()}
        />
      </View>
    </View>
  );
}

/**
 * The topic takes the width that the search button leaves.
 */
const styles = StyleSheet.create({
  header: { gap: 12 },
  entries: { flexDirection: 'row', gap: 10, marginBottom: 16 },
  search: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  topic: { flex: 1 },
});
