import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { CollapsibleCard } from '@/components/layout/CollapsibleCard';
import { Divider } from '@/components/layout/Divider';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loaded';
import { useTexts } from '@/i18n';

import { getOrganizationData } from '../actions';
import { navigateToMemberList } from '../routes';
import type { OrganizationUnit, StructureTeam } from '../types';
import { TeamBlock, TeamBlockPlaceholder } from './TeamBlock';

/** The units that somebody is shown, by the layer that they belong to. */
const unitsOf: Record<string, (keyof StructureTeam)[] | undefined> = {
  'Layer 2': ['directorate', 'division'],
  'Layer 3': ['directorate', 'division', 'department'],
  'Layer 4': ['department'],
};

export function OrganizationCard({ layer = '' }: { layer?: string }) {
  const t = useTexts();
  const structure = useRecord(getOrganizationData);
  const kinds = unitsOf[layer] ?? [];
  const titles = {
    directorate: 'Directorate',
    division: t('meet_the_team.division'),
    department: t('meet_the_team.department'),
  };

  const open = (kind: keyof StructureTeam, item: OrganizationUnit) =>
    navigateToMemberList(
      kind === 'directorate' || item.head
        ? { item, isOrganization: true, isDivision: kind === 'division' }
        : { item, isOrganization: false },
    );
  const block = (kind: keyof StructureTeam, unit: OrganizationUnit) => (
    <TeamBlock
      title={titles[kind]}
      name={unit.name}
      head={kind === 'directorate' ? undefined : unit.head}
      members={unit.members}
      onPress={unit.members?.length ? () => open(kind, unit) : undefined}
    />
  );
  const placeholder = (
    <View style={styles.blocks}>
      {kinds.map((kind, at) => (
        <Fragment key={kind}>
          {at > 0 && <Divider />}
          <TeamBlockPlaceholder hasName hasHead={kind !== 'directorate'} />
        </Fragment>
      ))}
    </View>
  );
  return (
    <CollapsibleCard heading={t('meet_the_team.organization')} startsOpen>
      <Loaded small {...structure} placeholder={placeholder}>
        {(units) =>
          kinds
            .filter((kind) => units[kind])
            .map((kind, at) => (
              <Fragment key={kind}>
                {at > 0 && <Divider />}
                {block(kind, units[kind]!)}
              </Fragment>
            ))
        }
      </Loaded>
    </CollapsibleCard>
  );
}

const styles = StyleSheet.create({ blocks: { gap: 12 } });
