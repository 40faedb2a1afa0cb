/*
 * Answers the region lookups level by level: below the provinces, a list holds the parts of the
 * place named in the query, and is empty if none is found.
 */
import { envelope, type Backend } from '../backend';
import { findPlace, provinces, type Place } from '../seeds/regions';

const show = (places: Place[] = []) => envelope(places.map(({ id, name }) => ({ id, name })));

export default (): Backend => ({
  'GET /region/province': () => show(provinces),
  'GET /region/city': ({ query }) => show(findPlace(query.provinceID)?.parts),
  'GET /region/district': ({ query }) => show(findPlace(query.cityID)?.parts),
  'GET /region/sub-district': ({ query }) => show(findPlace(query.districtID)?.parts),
});
