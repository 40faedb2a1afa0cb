/*
 * Checks a complaint about the network and answers with thanks, storing nothing.
 */
import type { NetworkComplaint } from '../../app/features/network-quality/types';
import { envelope, refuse, type Backend, type Call } from '../backend';

export default (): Backend => ({
  'POST /networkquality': ({ body }: Call<NetworkComplaint>) => {
    const { address, complaint, fromDate, toDate } = body;
    // Negating the comparison also refuses a missing `toDate`, since comparing with undefined
    // gives false.
    if (!address?.trim() || !complaint?.trim() || !fromDate || !(fromDate <= toDate))
      refuse(400, 'Please tell where, when and what happened.');
    return envelope(undefined, { message: 'Thank you, your feedback has been sent.' });
  },
});
