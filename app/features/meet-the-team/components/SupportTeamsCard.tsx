import { Fragment } from 'react';

import { CollapsibleCard } from '@/components/layout/CollapsibleCard';
import { Divider } from '@/components/layout/Divider';
import { Loaded } from '@/components/loading/Loaded';
import { useList } from '@/core/loaded';
import { useTexts } from '@/i18n';

import { getSupportTeamData } from '../actions';
import { navigateToMemberList } from '../routes';
import { TeamBlock, TeamBlockPlaceholder } from './TeamBlock';

export function SupportTeamsCard() {
  const t = useTexts();
  const { rows, progress, onReload } = useList(getSupportTeamData);
  return (
    <CollapsibleCard heading={t('meet_the_team.support_team')} startsOpen>
      <Loaded
        small
        value={rows}
        progress={progress}
        onRetry={onReload}
        placeholder={<TeamBlockPlaceholder />}
      >
        {(teams) =>
          teams.map((team, at) => (
            <Fragment key={team.id}>
              {at > 0 && <Divider />}
              <TeamBlock
                title={team.name}
                members={team.members}
                namesOnlyMember
                onPress={() => navigateToMemberList({ item: team, isOrganization: false })}
              />
            </Fragment>
          ))
        }
      </Loaded>
    </CollapsibleCard>
  );
}
