/*
 * Shows who the checklist belongs to: photo, name, number, position, direct leader and, where
 * there is one, the overall progress. The person and the progress come in as props, while the
 * leader is loaded here by the person's id. Missing texts fall back to "N/A", so the card can be
 * drawn before the details are known.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Loaded } from '@/components/loading/Loaded';
import { UserPhoto } from '@/components/pictures/UserPhoto';
import { Caption, Subtitle } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import type { Person } from '@/core/session/session-actions';
import { BLANK } from '@/core/session/use-shown-user';
import { Colors } from '@/core/theme';

import { requestUserData } from '../actions';

interface Props {
  person: Partial<Person>;
  /** The progress of the whole checklist. Blank while it loads, undefined for users without a checklist. */
  progress?: string;
}

export function NewJoinerProfileCard({ person, progress }: Props) {
  const { id, userType, name, nik, title, partnerName, department } = person;
  // Without an id there is nobody to look up, so the hook gets false in place of the arguments.
  const leader = useRecord(requestUserData, id ? { id } : false);
  const position = userType === 'ExternalUser' ? partnerName : title;
  // Without an argument it gives the line with an empty name, which holds the place of the leader
  // until the record is there.
  const leaderLine = (leaderName = '') => (
    <Caption align="center" color={Colors.TEXT_ASH}>{`Direct Leader: ${leaderName}`}</Caption>
  );
  // The position line drops blank parts before joining. No position and department "Finance" give
  // "N/A, Finance"; title "Engineer" and a department of spaces give "Engineer". BLANK is left
  // only when the position itself is just spaces and no department remains.
  return (
    <Card style={styles.card}>
      <UserPhoto id={id ?? ''} name={name} size={80} />
      <View style={styles.texts}>
        <Subtitle weight="bold" align="center">
          {name || 'N/A'}
        </Subtitle>
        <Caption align="center" color={Colors.TEXT_ASH}>
          {nik || 'N/A'}
        </Caption>
        <Caption align="center" color={Colors.TEXT_ASH}>
          {[position || 'N/A', department].filter((text) => text?.trim()).join(', ') || BLANK}
        </Caption>
        <Loaded small {...leader} placeholder={leaderLine()}>
          {({ Supervisor }) => leaderLine(Supervisor || 'N/A')}
        </Loaded>
      </View>
      {progress !== undefined && (
        <Caption weight="bold" style={[styles.progress, progress === BLANK && styles.unknown]}>
          {progress}
        </Caption>
      )}
    </Card>
  );
}

/**
 * The unknown style makes the progress badge transparent instead of removing it, so it keeps its
 * place in the card until the percentage arrives.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12 },
  texts: { gap: 4, alignItems: 'center' },
  progress: {
    overflow: 'hidden',
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderRadius: 25,
    color: Colors.TEXT_WHITE_COLOR,
    backgroundColor: Colors.PRIMARY_COLOR,
  },
  unknown: { opacity: 0 },
});
