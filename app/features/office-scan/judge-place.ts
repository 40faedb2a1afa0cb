/*
 * Decides whether a scan is refused. The building needs readable coordinates even when the
 * distance check is off.
 */
import type { Place } from './actions';
import { arePointsNear } from './are-points-near';
import type { BuildingLocation } from './api';
import type { ScanProblem } from './scan-alerts';

function pointOf({ latitude, longitude }: BuildingLocation) {
  const point = { lat: parseFloat(String(latitude)), lng: parseFloat(String(longitude)) };
  // The sum is NaN as soon as one part is, as with an empty latitude.
  return isNaN(point.lat + point.lng) ? undefined : point;
}

/** The reason to refuse a scan, if there is one. */
export function judgePlace({ building, limit, position }: Place): ScanProblem | undefined {
  const targetPoint = pointOf(building);
  if (!targetPoint) return 'invalid';
  if (!limit.enable) return undefined;
  // Without a position isNear is undefined, which ends as 'elsewhere'.
  const currentPoint = position && pointOf(position);
  const m = limit.radius ?? 0;
  const isNear = currentPoint && arePointsNear({ currentPoint, targetPoint, m });
  return isNear ? undefined : 'elsewhere';
}
