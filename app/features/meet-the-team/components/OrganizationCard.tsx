/*
 * Shows the units of the user's organization in a collapsible card. The user's layer decides which
 * kinds of unit appear, and the same list of kinds drives both the placeholder and the loaded
 * blocks. Pressing a block opens the list of its members.
 */
import { CollapsibleCard } from '@/components/layout/CollapsibleCard';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { getOrganizationData } from '../actions';
import { navigateToMemberList } from '../routes';
import type { OrganizationUnit, StructureTeam } from '../types';
import { TeamBlock, TeamBlockPlaceholder, TeamBlocks } from './TeamBlock';

/** The units that a user sees, by the user's layer. */
const unitsOf: Record<string, (keyof StructureTeam)[] | undefined> = {
  'Layer 2': ['directorate', 'division'],
  'Layer 3': ['directorate', 'division', 'department'],
  'Layer 4': ['department'],
};

export function OrganizationCard({ layer = '' }: { layer?: string }) {
  const t = useTexts();
  const structure = useRecord(getOrganizationData);
  // 'Layer 4' gives the department alone. A missing or unknown layer gives no kinds, so the card
  // stays without blocks.
  const kinds = unitsOf[layer] ?? [];
  const titles = {
    directorate: 'Directorate',
    division: t('meet_the_team.division'),
    department: t('meet_the_team.department'),
  };

  // A directorate opens as an organization unit even without a head. Another unit without one
  // opens with `isOrganization` false, and MemberCard then shows its members just as they came.
  const open = (kind: keyof StructureTeam, item: OrganizationUnit) =>
    navigateToMemberList(
      kind === 'directorate' || item.head
        ? { item, isOrganization: true, isDivision: kind === 'division' }
        : { item, isOrganization: false },
    );
  // The directorate's head is never shown here, and a unit without members cannot be pressed.
  const block = (kind: keyof StructureTeam, unit: OrganizationUnit) => (
    <TeamBlock
      key={kind}
      title={titles[kind]}
      name={unit.name}
      head={kind === 'directorate' ? undefined : unit.head}
      members={unit.members}
      onPress={unit.members?.length ? () => open(kind, unit) : undefined}
    />
  );
  const placeholder = (
    <TeamBlocks>
      {kinds.map((kind) => (
        <TeamBlockPlaceholder key={kind} hasName hasHead={kind !== 'directorate'} />
      ))}
    </TeamBlocks>
  );
  // Units absent from the answer are filtered out first, which is what makes the `!` after
  // `units[kind]` hold.
  return (
    <CollapsibleCard heading={t('meet_the_team.organization')} startsOpen>
      <Loaded small {...structure} placeholder={placeholder}>
        {(units) => (
          <TeamBlocks>
            {kinds.filter((kind) => units[kind]).map((kind) => block(kind, units[kind]!))}
          </TeamBlocks>
        )}
      </Loaded>
    </CollapsibleCard>
  );
}
