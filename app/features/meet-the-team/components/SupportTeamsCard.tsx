/*
 * Shows the support teams in a card that starts open. The rows come from the list behind
 * `getSupportTeamData`, and `Loaded` chooses between the placeholder blocks and the real ones.
 * Teams are passed without a head or a second name line, and a team with a single member shows
 * that member's name instead of a count. A tap hands the whole team to the member list, with
 * `isOrganization: false` to tell it from a unit.
 */
import { CollapsibleCard } from '@/components/layout/CollapsibleCard';
import { Loaded } from '@/components/loading/Loaded';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { getSupportTeamData } from '../actions';
import { navigateToMemberList } from '../routes';
import { TeamBlock, TeamBlockPlaceholder, TeamBlocks } from './TeamBlock';

export function SupportTeamsCard() {
  const t = useTexts();
  const supportTeams = useList(getSupportTeamData);
  return (
    <CollapsibleCard heading={t('meet_the_team.support_team')} startsOpen>
      <Loaded
        small
        {...supportTeams}
        value={supportTeams.rows}
        placeholder={
          <TeamBlocks>
            {[1, 2, 3].map((team) => (
              <TeamBlockPlaceholder key={team} />
            ))}
          </TeamBlocks>
        }
      >
        {(teams) => (
          <TeamBlocks>
            {teams.map((team) => (
              <TeamBlock
                key={team.id}
                title={team.name}
                members={team.members}
                namesOnlyMember
                onPress={() => navigateToMemberList({ item: team, isOrganization: false })}
              />
            ))}
          </TeamBlocks>
        )}
      </Loaded>
    </CollapsibleCard>
  );
}
