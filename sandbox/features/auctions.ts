import { readFile } from 'node:fs/promises';

import { envelope, Refusal, withoutSignIn, type Backend } from '../backend';
import { paged } from '../seeds';

/** Their pictures are those of the marketplace's products. */
const auctions = [
  { id: 'laptop', name: 'Office Laptop 14 Inch, Year 2022', category: 'GOLD', status: 'ONGOING' },
  { id: 'chair', name: 'Ergonomic Work Chair', category: 'SILVER', status: 'ONGOING' },
  { id: 'monitor', name: '27 Inch Monitor', category: 'PLATINUM', status: 'ONGOING' },
  { id: 'phone', name: 'Company Phone, Refurbished', category: 'SILVER', status: 'UPCOMING' },
].map((auction) => ({ ...auction, image: `${auction.id}.png` }));

export default (): Backend => ({
  'GET /myauction': ({ query }) =>
    paged(
      auctions.filter(({ status }) => status === query.status),
      query,
    ),
  'GET /myauction/:id': ({ params }) => {
    const auction = auctions.find(({ id }) => id === params.id);
    if (!auction) throw new Refusal(400, 50010, 'This auction is no longer here.');
    return envelope(auction);
  },
  'GET /auction/image/:file': withoutSignIn(async ({ params, reply }) => {
    const auction = auctions.find(({ image }) => image === params.file);
    if (!auction) return reply.code(404).send();
    return reply
      .type('image/png')
      .send(await readFile(`sandbox/pictures/sample/products/${auction.image}`));
  }),
});
