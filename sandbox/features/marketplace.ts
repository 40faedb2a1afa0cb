import type { Backend } from '../backend';
import { paged } from '../seeds';

/** Their covers are `pictures/sample/products/{id}.png`. The newest first. */
const products = [
  { id: 'teapot', name: 'Handmade Teapot with Two Cups', price: 185_000 },
  { id: 'handbag', name: 'Woven Rattan Handbag', price: 240_000 },
  { id: 'headphone', name: 'Wireless Headphone, Used Twice', price: 875_000 },
  { id: 'guitar', name: 'Acoustic Guitar', price: 1_250_000 },
  { id: 'bicycle', name: 'Folding Bicycle, 20 Inch', price: 2_400_000 },
  { id: 'lamp', name: 'Reading Lamp', price: 95_000 },
  { id: 'camera', name: 'Mirrorless Camera with Bag', price: 5_900_000 },
  { id: 'shoes', name: 'Running Shoes, Size 42', price: 450_000 },
  { id: 'watch', name: 'Steel Wrist Watch', price: 1_100_000 },
  { id: 'sofa', name: 'Two-Seat Sofa', price: 1_750_000 },
];

export default (): Backend => ({
  'GET /emarket/product': ({ query, headers }) => {
    const covers = `http://${headers.host}/prod/pictures/sample/products`;
    return paged(
      products.map((product) => ({ ...product, cover: `${covers}/${product.id}.png` })),
      query,
    );
  },
});
