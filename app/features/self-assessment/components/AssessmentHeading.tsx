/*
 * Renders the one translated title that the steps of the assessment share, marked as a heading for
 * screen readers, so its look and wording change in one place.
 */
import { StyleSheet } from 'react-native';

import { SubHeading } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

/** The heading of every step. */
export function AssessmentHeading() {
  const t = useTexts();
  return (
    <SubHeading weight="bold" role="heading" style={styles.heading}>
      {t('self_assessment.heading')}
    </SubHeading>
  );
}

const styles = StyleSheet.create({
  heading: { color: Colors.PRIMARY_COLOR },
});
