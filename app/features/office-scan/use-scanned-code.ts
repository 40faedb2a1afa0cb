/*
 * Takes a text from the scanner to a sent scan. The text is split, a position search is started,
 * the building is asked for, the place is judged and only then the scan is submitted. The building
 * request answers with either a problem key or a complete place, and each refusal on the way ends
 * in the same kind of warning.
 */
import { useDispatch } from 'react-redux';

import { now } from '@/core/clock';
import { navigateToQRStatusDetailContainer } from '@/core/navigation/destinations';
import { useThisScreen } from '@/core/navigation/this-screen';
import { useSelector } from '@/core/store/state';
import { analytics } from '@/platform/analytics';
import { submitQRData } from '@/today/actions';
import { coordinateText } from '@/today/coordinates';
import { workingStatusSelector } from '@/today/selectors';

import { getBuildingLocation, type Place } from './actions';
import { judgePlace } from './judge-place';
import { scanWarning, type ScanProblem } from './scan-alerts';
import type { Locator } from './use-locator';

/** Sends the code of an office, if the user is there. */
export function useScannedCode({ look, locate }: Locator) {
  const dispatch = useDispatch();
  const { close, isOnTop } = useThisScreen();
  const status = useSelector(workingStatusSelector)?.status;
  const email = useSelector((state) => state.appReducer.profile?.email);
  const warn = (problem: ScanProblem) => dispatch(scanWarning(problem));

  return (text: string) => {
    // Taken at the moment of reading, so that slow requests do not shift the time of the scan.
    const date = now().format('YYYY-MM-DD HH:mm:ss');
    // 'door 1#2#east/wing#Tower' gives 'door 1' and 'east/wing'. Of the fourth part only its
    // presence counts: three parts are refused, an empty fourth passes.
    const [qrCode, , buildingId, fourth] = text.split('#');
    if (fourth === undefined) return warn('invalid');

    const send = (place: Place) => {
      const { building, limit, position } = place;
      // The '0.0' is only sent when the distance check is off, because judgePlace refuses a
      // missing position otherwise.
      const latitude = coordinateText(position?.latitude ?? '0.0');
      const longitude = coordinateText(position?.longitude ?? '0.0');
      const report = (event: string) =>
        void analytics.event(event, {
          email,
          userLatitude: latitude,
          userLongitude: longitude,
          buildingLatitude: building.latitude,
          buildingLongitude: building.longitude,
          radius: String(limit.radius ?? 0),
          buildingId,
          floorId: qrCode,
        });

      const problem = judgePlace(place);
      if (problem === 'elsewhere') report('scan_qr_location_validation_error');
      if (problem) return warn(problem);
      const data = { qrCode, status, date, latitude, longitude };
      dispatch(
        submitQRData({
          data,
          callback: (outcome) => {
            if (outcome.isError) {
              report('scan_qr_api_error');
              warn(outcome.message === undefined ? 'failed' : 'invalid');
            } else if (outcome.dataScan.data?.qrScanned) {
              report('scan_qr_success');
              // The user may have moved on during the request; then this screen is closed without
              // opening another.
              if (isOnTop()) navigateToQRStatusDetailContainer();
              else close();
            } else warn('invalid');
          },
        }),
      );
    };

    // Has to run before the dispatch, since locate can only wait for a search that has already
    // begun.
    look();
    dispatch(
      getBuildingLocation({
        data: buildingId,
        locate,
        callback: (answer) => (typeof answer === 'string' ? warn(answer) : send(answer)),
      }),
    );
  };
}
