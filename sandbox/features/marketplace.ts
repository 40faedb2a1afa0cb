/*
 * Runs a marketplace in memory: browsing, selling, wishlists and the notice about terms. One array
 * of products is made per backend and shared by the first three, so it has to be changed in place;
 * a replaced array would stay unseen by the others. Its order, newest first, is what the sorting
 * starts from. Lists leave through answer, which shortens each product and cuts pages, and what
 * sellers send comes in through read.
 */
import { now } from '../../app/core/clock';
import type { MarketProduct, ProductDetail } from '../../app/features/marketplace/types';
import {
  baseOf,
  envelope,
  paged,
  refuse,
  withoutSignIn,
  type Backend,
  type Call,
} from '../backend';
import { employeeWith } from '../seeds/employees';
import { categories, channels, seedProducts, type Product } from '../seeds/market';
import { sendPicture } from '../send-picture';
import { createUploads, type Form } from '../uploads';

export default (): Backend => {
  const products = seedProducts();
  return { ...browsing(products), ...selling(products), ...wishlist(products), ...terms() };
};

function browsing(products: Product[]): Backend {
  // A function rather than a fixed list, so each request sees products that were added, activated
  // or deactivated since.
  const offered = () => products.filter(({ active }) => active);
  return {
    'GET /emarket/category': () => categories,
    'GET /emarket/buying-channel': () => channels,
    'GET /emarket/product': (call) => {
      const { category, condition, seller, order } = call.query;
      // A filter that is missing or empty lets every product pass; those that are given must all
      // fit.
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
      // Name, tags and the seller's name become one text in lower case, so a keyword can find any
      // of them. An empty keyword is part of every text and finds all offered products.
      const texts = ({ name, tags = [], sellerId }: Product) =>
        [name, ...tags, sellerOf(sellerId).name].join(' ').toLowerCase();
      const fits = (product: Product) => texts(product).includes(keyword.trim().toLowerCase());
      return answer(offered().filter(fits), call);
    },
    'GET /emarket/product/:id': (call): ProductDetail => {
      // The search runs over all products, not just the offered ones, so a deactivated product can
      // still be opened by its id.
      const product = find(products, call.params.id);
      // These three are taken out so that they do not go out raw: photos become addresses,
      // sellerId becomes a contact, and likedBy becomes a yes or no for the caller.
      const { photos, sellerId, likedBy, ...details } = product;
      return {
        ...details,
        ...listed(product, call),
        images: photos.map((photo) => ({ id: photo, path: addressOf(photo, call) })),
        liked: likedBy.includes(call.employee.id),
        seller: sellerOf(sellerId),
      };
    },
    'GET /emarket/image/buying-channel/:id': withoutSignIn(({ params, reply }) =>
      sendPicture(reply, `sample/channels/${params.id}.png`),
    ),
  };
}

function selling(products: Product[]): Backend {
  // The pictures are kept and sent by the same store, so both routes have to share this one.
  const uploads = createUploads({ megabytes: 3, types: ['image/'] });

  // The gate for every change to an existing product: an unknown id gives 404, somebody else's
  // product 403. It returns the stored object itself, so callers can write to it.
  function findOwn({ params, employee }: Call) {
    const product = find(products, params.id);
    return product.sellerId === employee.id ? product : refuse(403, 'Not your product.');
  }

  return {
    'GET /emarket/product/me': (call) => {
      const keyword = (call.query.keyword ?? '').trim().toLowerCase();
      const own = products.filter(({ sellerId }) => sellerId === call.employee.id);
      return answer(
        own.filter(({ name }) => name.toLowerCase().includes(keyword)),
        call,
      );
    },
    'POST /emarket/product': ({ body, employee }: Call<Form>) => {
      const details = read(body, [], uploads);
      // New products go to the front, which keeps the array newest first. The length at the end of
      // the id sets apart two products that one seller posts within the same millisecond.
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
      const product = findOwn(call);
      // Only photos that the product already has may be named as stored ones. What read returns
      // has no id, active, sellerId or likedBy, so these survive the edit, and the product keeps
      // its place in the list.
      Object.assign(product, read(call.body, product.photos, uploads));
      return envelope();
    },
    'DELETE /emarket/product/:id': (call) => {
      // The refusal in findOwn comes before the splice. Without it indexOf could give -1, and
      // splice would then remove the last product.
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
    'GET /emarket/image/product/:id': withoutSignIn(({ params, reply }) =>
      uploads.send(params.id, reply),
    ),
  };
}

const wishlist = (products: Product[]): Backend => ({
  'GET /emarket/wishlist': (call) =>
    answer(
      products.filter(({ likedBy }) => likedBy.includes(call.employee.id)),
      call,
    ),
  'POST /emarket/wishlist/add/:id': ({ params, employee }) => {
    // This is the product's own array, so the push reaches the product. The check keeps a second
    // call from raising the number of likes.
    const { likedBy } = find(products, params.id);
    if (!likedBy.includes(employee.id)) likedBy.push(employee.id);
    return envelope();
  },
  'POST /emarket/wishlist/remove/:id': ({ params, employee }) => {
    const product = find(products, params.id);
    // The filter makes a new array, so it has to be assigned to the product; a destructured
    // likedBy would leave the product unchanged.
    product.likedBy = product.likedBy.filter((id) => id !== employee.id);
    return envelope();
  },
});

function terms(): Backend {
  // Holds the ids of employees who have sent the POST; for them isNotify is true from then on.
  const haveSeen = new Set<string>();
  return {
    'GET /term-condition/e-market': ({ employee }) =>
      envelope({ isNotify: haveSeen.has(employee.id) }),
    'POST /term-condition/e-market': ({ employee }) => {
      haveSeen.add(employee.id);
      return envelope();
    },
  };
}

const find = (products: Product[], id: string) =>
  products.find((each) => each.id === id) ?? refuse(404, 'This product is no longer here.');

const answer = (found: Product[], call: Call) =>
  paged(
    found.map((product) => listed(product, call)),
    call.query,
  );

/** Reads what a seller may change from the form that they have sent. */
function read(form: Form, kept: string[], uploads: ReturnType<typeof createUploads>) {
  // A field that is missing or holds a file reads as an empty text.
  const text = (field: string) => (typeof form[field] === 'string' ? form[field] : '');
  // Splitting an empty text gives one empty string, and the filter drops it, so an empty field
  // means no entries.
  const list = (field: string) => text(field).split(',').filter(Boolean);
  const stored = [...list('coverId'), ...list('imageIds')];
  const category = categories.find(({ id }) => id === text('category'));
  const tags = list('tags');
  const price = Number(text('price'));
  // Stored and new photos count together, and a field may hold one file, several or none, which
  // flat evens out. A stored cover, two stored images and one new file make 4, the most that is
  // allowed.
  const count = stored.length + [form.cover ?? [], form.images ?? []].flat().length;
  // The price must be a whole number from 0 up. For a new product kept is empty, so any stored
  // photo id fails the last test.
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
  if (!isGood) refuse(400, 'This product is not complete.');
  const named: { id: string; url: string }[] = JSON.parse(text('channels'));
  // Keeps the files of one field and gives their ids. It is first called below the check, so a
  // form refused there leaves no files behind.
  const added = (field: string) => uploads.keepAll(form, field).map(({ id }) => id);
  // The cover has to stand first among the photos, because listed takes the first one as the
  // cover. An unknown shop id refuses the whole form.
  return {
    name: text('name'),
    description: text('description'),
    condition: text('condition'),
    category,
    price,
    tags,
    photos: [...list('coverId'), ...added('cover'), ...list('imageIds'), ...added('images')],
    buyingChannels: named.map(({ id, url }) => ({
      buyingChannel:
        channels.find((channel) => channel.id === id) ?? refuse(400, 'There is no such shop.'),
      url,
    })),
  };
}

/** Seeded photos have the name of a file, those that were sent a long id. */
const addressOf = (photo: string, call: Call) =>
  photo.length === 36
    ? `${baseOf(call)}/emarket/image/product/${photo}`
    : `${baseOf(call)}/pictures/sample/products/${photo}.png`;

/**
 * The short form for lists, also spread into the detail answer. It needs at least one photo, which
 * read ensures by asking for a cover. Likes go out as a number, not as names.
 */
const listed = (product: Product, call: Call): MarketProduct => {
  const { id, name, price, condition, active, photos, likedBy } = product;
  const cover = addressOf(photos[0], call);
  return { id, name, price, condition, active, cover, likes: likedBy.length };
};

const sellerOf = (sellerId: string) => {
  // Every sellerId must belong to an employee; taking the fields from undefined would throw.
  const { id, name, email, mobilePhone } = employeeWith(sellerId)!;
  return { id, name, email, mobilePhone };
};

/** Products stand with the newest first. */
function inOrder(found: Product[], order?: string) {
  // The reversal gives the oldest first only because the products stand newest first.
  if (order === 'OLDEST') return found.toReversed();
  // Sorting is stable, so products with the same price stay newest first among themselves. An
  // unknown or missing order falls through to the list as it is.
  if (order === 'L2H') return found.toSorted((one, other) => one.price - other.price);
  if (order === 'H2L') return found.toSorted((one, other) => other.price - one.price);
  return found;
}
