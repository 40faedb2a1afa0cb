import { useSelector } from '@/core/state';

import { getConfigInfo, getCovidTestInfo } from '../actions';
import { contactsIn } from '../contacts';
import { AntigenTestCard } from './AntigenTestCard';
import { EmergencyContactCard } from './EmergencyContactCard';
import { LoadedCard } from './LoadedCard';

/** What everybody sees, guests too. */
export function HelpCards() {
  const { covidTestInfo, config } = useSelector((state) => state.healthReducer);
  return (
    <>
      <LoadedCard value={covidTestInfo} request={getCovidTestInfo} height={84}>
        {({ validDate }) => <AntigenTestCard isSubmitted={!!validDate} />}
      </LoadedCard>
      <LoadedCard value={config} request={getConfigInfo} height={174}>
        {(entries) => <EmergencyContactCard {...contactsIn(entries)} />}
      </LoadedCard>
    </>
  );
}
