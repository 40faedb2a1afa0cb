import type { Dashboard } from '../use-dashboard';
import { AntigenTestCard } from './AntigenTestCard';
import { EmergencyContactCard } from './EmergencyContactCard';
import { LoadedCard } from './LoadedCard';

/** The cards that all users see, including guests. */
export const HelpCards = ({ dashboard }: { dashboard: Dashboard }) => (
  <>
    <LoadedCard {...dashboard.antigenTest} height={84}>
      {({ validDate }) => <AntigenTestCard isSubmitted={!!validDate} />}
    </LoadedCard>
    <LoadedCard {...dashboard.contacts} height={174}>
      {(known) => <EmergencyContactCard {...known} />}
    </LoadedCard>
  </>
);
