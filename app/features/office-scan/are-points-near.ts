interface Point {
  lat: number;
  lng: number;
}

const KM_PER_DEGREE = 1000 / 9;

/** Whether the way between two points is no longer than `m` metres. Good for short ways only. */
export function arePointsNear(place: { currentPoint: Point; targetPoint: Point; m: number }) {
  const { currentPoint, targetPoint, m } = place;
  const kmPerLongitude = Math.cos((Math.PI * targetPoint.lat) / 180) * KM_PER_DEGREE;
  const east = (targetPoint.lng - currentPoint.lng) * kmPerLongitude;
  const north = (targetPoint.lat - currentPoint.lat) * KM_PER_DEGREE;
  return Math.hypot(east, north) <= m / 1000;
}
