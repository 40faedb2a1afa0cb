import { envelope, type Backend } from '../backend';
import { between, day } from '../seeds';

export default (): Backend => ({
  'GET /family/myFamily/lastupdate': ({ employee: { id } }) =>
    envelope(day(-between(20, 90, id)).format('YYYY-MM-DD')),
});
