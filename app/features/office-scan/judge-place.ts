import type { Place } from './actions';
import { arePointsNear } from './are-points-near';
import type { BuildingLocation } from './api';
import type { ScanProblem } from './scan-alerts';

function pointOf({ latitude, longitude }: BuildingLocation) {
  const point = { lat: parseFloat(String(latitude)), lng: parseFloat(String(longitude)) };
  return isNaN(point.lat + point.lng) ? undefined : point;
}

/** Tells what speaks against the scan, if anything does. */
export function judgePlace({ building, limit, position }: Place): ScanProblem | undefined {
  const targetPoint = pointOf(building);
  if (!targetPoint) return 'invalid';
  if (!limit.enable) return undefined;
  const currentPoint = position && pointOf(position);
  if (!currentPoint) return 'unlocated';
  const isNear = arePointsNear({ currentPoint, targetPoint, m: limit.radius ?? 0 });
  return isNear ? undefined : 'elsewhere';
}
