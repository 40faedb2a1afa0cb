import { readFile } from 'node:fs/promises';

import { now } from '../../app/core/clock';
import type { MarketProduct, ProductDetail } from '../../app/features/marketplace/types';
import { envelope, Refusal, withoutSignIn, type Backend, type Call } from '../backend';
import { employees } from '../employees';
import { categories, channels, market, type Product } from '../market';
import { paged } from '../seeds';
import { createUploads, type Form } from '../uploads';

export default (): Backend => {
  const products = market();
  const offered = () => products.filter(({ active }) => active);
  const haveSeenTerms = new Set<string>();
  const uploads = createUploads({ megabytes: 3, types: ['image/'] });

  function find(id: string) {
    const product = products.find((each) => each.id === id);
    if (!product) throw new Refusal(404, undefined, 'This product is no longer here.');
    return product;
  }
  function findOwn({ params, employee }: Call<never>) {
    const product = find(params.id);
    if (product.sellerId !== employee.id) throw new Refusal(403, undefined, 'Not your product.');
    return product;
  }

  /** What a seller may change, from the form that they have sent. */
  function read(form: Form, kept: string[]) {
    const text = (field: string) => (typeof form[field] === 'string' ? form[field] : '');
    const list = (field: string) => text(field).split(',').filter(Boolean);
    const stored = [...list('coverId'), ...list('imageIds')];
    const category = categories.find(({ id }) => id === text('category'));
    const tags = list('tags');
    const price = Number(text('price'));
    const count = stored.length + [form.cover ?? [], form.images ?? []].flat().length;
    const isGood =
      text('name').trim() &&
      text('description').trim() &&
      category &&
      ['NEW', 'USED'].includes(text('condition')) &&
      Number.isSafeInteger(price) &&
      price >= 0 &&
      tags.length >= 1 &&
      tags.length <= 5 &&
      (form.cover || form.coverId) &&
      count <= 4 &&
      stored.every((photo) => kept.includes(photo));
    if (!isGood) throw new Refusal(400, undefined, 'This product is not complete.');
    const named: { id: string; url: string }[] = JSON.parse(text('channels'));
    const added = (field: string) => uploads.keepAll(form, field).map(({ id }) => id);
    return {
      name: text('name'),
      description: text('description'),
      condition: text('condition'),
      category,
      price,
      tags,
      photos: [...list('coverId'), ...added('cover'), ...list('imageIds'), ...added('images')],
      buyingChannels: named.map(({ id, url }) => {
        const buyingChannel = channels.find((channel) => channel.id === id);
        if (!buyingChannel) throw new Refusal(400, undefined, 'There is no such shop.');
        return { buyingChannel, url };
      }),
    };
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
    'GET /emarket/product/me': (call) => {
      const keyword = (call.query.keyword ?? '').trim().toLowerCase();
      const own = products.filter(({ sellerId }) => sellerId === call.employee.id);
      return answer(
        own.filter(({ name }) => name.toLowerCase().includes(keyword)),
        call,
      );
    },
    'POST /emarket/product': ({ body, employee }: Call<Form>) => {
      const details = read(body, []);
      products.unshift({
        ...details,
        id: `${employee.id}-${now().valueOf()}-${products.length}`,
        active: true,
        createdAt: now().format('YYYY-MM-DD HH:mm:ss'),
        sellerId: employee.id,
        likedBy: [],
      });
      return envelope();
    },
    'PUT /emarket/product/:id': (call: Call<Form>) => {
      const product = findOwn(call as never);
      Object.assign(product, read(call.body, product.photos));
      return envelope();
    },
    'DELETE /emarket/product/:id': (call) => {
      products.splice(products.indexOf(findOwn(call)), 1);
      return envelope();
    },
    'POST /emarket/product/:id/activate': (call) => {
      findOwn(call).active = true;
      return envelope();
    },
    'POST /emarket/product/:id/deactivate': (call) => {
      findOwn(call).active = false;
      return envelope();
    },
    'GET /emarket/buying-channel': () => channels,
    'GET /emarket/image/product/:id': withoutSignIn(({ params, reply }) =>
      uploads.send(params.id, reply),
    ),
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

/** Seeded photos have the name of a file, those that were sent a long id. */
const addressOf = (photo: string, { headers }: Call<never>) =>
  photo.length === 36
    ? `http://${headers.host}/prod/emarket/image/product/${photo}`
    : `http://${headers.host}/prod/pictures/sample/products/${photo}.png`;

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
