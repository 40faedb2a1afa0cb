import { envelope, type Backend } from '../backend';
import { floors } from '../meeting-rooms';

/** Meeting rooms, office days and coaching sessions all choose among them. */
export default (): Backend => ({
  'GET /ert/floor': ({ query }) =>
    envelope(
      floors
        .filter(({ buildingId }) => buildingId === query.buildingId)
        .map(({ id, floorName, floorNumber }) => ({ id, floorName, floorNumber })),
    ),
});
