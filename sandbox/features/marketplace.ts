import { readFile } from 'node:fs/promises';

import type { MarketProduct, ProductDetail } from '../../app/features/marketplace/types';
import { envelope, Refusal, withoutSignIn, type Backend, type Call } from '../backend';
import { employees } from '../employees';
import { categories, channels, market, type Product } from '../market';
import { paged } from '../seeds';

export default (): Backend => {
  const products = market();
  const offered = () => products.filter(({ active }) => active);
  const haveSeenTerms = new Set<string>();

  function find(id: string) {
    const product = products.find((each) => each.id === id);
    if (!product) throw new Refusal(404, undefined, 'This product is no longer here.');
    return product;
  }
  const answer = (found: Product[], call: Call<never>) =>
    paged(
      found.map((product) => listed(product, call)),
      call.query,
    );

  return {
    'GET /emarket/category': () => categories,
    'GET /emarket/product': (call) => {
      const { category, condition, seller, order } = call.query;
      const found = offered().filter(
        (product) =>
          (!category || product.category?.id === category) &&
          (!condition || product.condition === condition) &&
          (!seller || product.sellerId === seller),
      );
      return answer(inOrder(found, order), call);
    },
    'GET /emarket/product/search': (call) => {
      const { keyword = '' } = call.query;
      const texts = ({ name, tags = [], sellerId }: Product) =>
        [name, ...tags, sellerOf(sellerId).name].join(' ').toLowerCase();
      const fits = (product: Product) => texts(product).includes(keyword.trim().toLowerCase());
      return answer(offered().filter(fits), call);
    },
    'GET /emarket/product/:id': (call): ProductDetail => {
      const product = find(call.params.id);
      const { photos, sellerId, likedBy, ...details } = product;
      return {
        ...details,
        ...listed(product, call),
        images: photos.map((photo) => ({ id: photo, path: addressOf(photo, call) })),
        liked: likedBy.includes(call.employee.id),
        seller: sellerOf(sellerId),
      };
    },
    'GET /emarket/wishlist': (call) =>
      answer(
        products.filter(({ likedBy }) => likedBy.includes(call.employee.id)),
        call,
      ),
    'POST /emarket/wishlist/add/:id': ({ params, employee }) => {
      const { likedBy } = find(params.id);
      if (!likedBy.includes(employee.id)) likedBy.push(employee.id);
      return envelope();
    },
    'POST /emarket/wishlist/remove/:id': ({ params, employee }) => {
      const product = find(params.id);
      product.likedBy = product.likedBy.filter((id) => id !== employee.id);
      return envelope();
    },
    'GET /emarket/image/buying-channel/:id': withoutSignIn(async ({ params, reply }) => {
      if (!channels.some(({ id }) => id === params.id)) return reply.code(404).send();
      return reply
        .type('image/png')
        .send(await readFile(`sandbox/pictures/sample/channels/${params.id}.png`));
    }),
    'GET /term-condition/e-market': ({ employee }) =>
      envelope({ isNotify: haveSeenTerms.has(employee.id) }),
    'POST /term-condition/e-market': ({ employee }) => {
      haveSeenTerms.add(employee.id);
      return envelope();
    },
  };
};

const addressOf = (photo: string, { headers }: Call<never>) =>
  `http://${headers.host}/prod/pictures/sample/products/${photo}.png`;

const listed = (product: Product, call: Call<never>): MarketProduct => {
  const { id, name, price, condition, active, photos, likedBy } = product;
  return {
    id,
    name,
    price,
    condition,
    active,
    cover: addressOf(photos[0], call),
    likes: likedBy.length,
  };
};

const sellerOf = (sellerId: string) => {
  const { id, name, email, mobilePhone } = employees.find((each) => each.id === sellerId)!;
  return { id, name, email, mobilePhone };
};

/** They stand there with the newest first. */
function inOrder(found: Product[], order?: string) {
  if (order === 'OLDEST') return found.toReversed();
  if (order === 'L2H') return found.toSorted((one, other) => one.price - other.price);
  if (order === 'H2L') return found.toSorted((one, other) => other.price - one.price);
  return found;
}
