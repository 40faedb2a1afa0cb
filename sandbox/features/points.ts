import { envelope, type Backend } from '../backend';
import { between } from '../seeds';

const levels = ['bronze', 'silver', 'gold', 'diamond'];

export default (): Backend => ({
  'GET /point/user': ({ employee: { id }, headers }) => {
    const currentPoint = between(80, 2000, `points of ${id}`);
    const level = levels[Math.floor(currentPoint / 501)];
    return envelope({
      sessionStatus: 'live',
      currentPoint,
      levelImageUrl: `http://${headers.host}/prod/pictures/sample/levels/${level}.png`,
    });
  },
});
