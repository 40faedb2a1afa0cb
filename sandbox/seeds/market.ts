/*
 * Builds the products of the staff marketplace, along with its categories and buying channels.
 * `seedProducts` turns each line of a compact list into a product, and the position in that list
 * decides on its date and its seller, in some cases also on its id. Sellers and likes are stored
 * as employee ids, not as whole employees.
 */
import type { MarketCategory, ProductDetail } from '../../app/features/marketplace/types';
import { employees } from './employees';
import { between, day } from './values';

export interface Product extends Omit<ProductDetail, 'cover' | 'images' | 'liked' | 'seller'> {
  /** Names of files in `pictures/sample/products`, or ids of uploads. The first is the cover. */
  photos: string[];
  sellerId: string;
  /** The ids of employees who have it on their wishlist. */
  likedBy: string[];
}

export const categories: MarketCategory[] = [
  { id: 'home', name: 'Home & Living' },
  { id: 'gadgets', name: 'Gadgets' },
  { id: 'fashion', name: 'Fashion' },
  { id: 'hobbies', name: 'Sports & Hobbies' },
];

export const channels = [
  { id: 'shop', name: 'Tokoria' },
  { id: 'cart', name: 'Belanjaku' },
  { id: 'bags', name: 'Pasarin' },
  { id: 'delivery', name: 'Antarin' },
];

/**
 * `photo` is more than a picture: it also gives the product its id and decides whether it counts
 * as new. `category` must be an id from `categories`, or the product ends up without one.
 */
type Seed = [photo: string, name: string, price: number, category: string, more?: string[]];

/** The newest products stand first. */
const seeds: Seed[] = [
  ['teapot', 'Handmade Teapot with Two Cups', 185_000, 'home'],
  ['handbag', 'Woven Rattan Handbag', 240_000, 'fashion'],
  ['headphone', 'Wireless Headphone, Used Twice', 875_000, 'gadgets'],
  ['guitar', 'Acoustic Guitar', 1_250_000, 'hobbies', ['headphone']],
  ['bicycle', 'Folding Bicycle, 20 Inch', 2_400_000, 'hobbies', ['scooter', 'shoes']],
  ['lamp', 'Reading Lamp', 95_000, 'home'],
  ['camera', 'Mirrorless Camera with Bag', 5_900_000, 'gadgets', ['handbag']],
  ['shoes', 'Running Shoes, Size 42', 450_000, 'fashion'],
  ['watch', 'Steel Wrist Watch', 1_100_000, 'fashion'],
  ['sofa', 'Two-Seat Sofa', 1_750_000, 'home', ['lamp']],
  ['console', 'Game Console with Two Controllers', 3_200_000, 'gadgets'],
  ['scooter', 'Electric Scooter', 4_100_000, 'hobbies'],
  ['chair', 'Dining Chair, Set of Four', 980_000, 'home'],
  ['laptop', 'Laptop 13 Inch, 16 GB', 7_500_000, 'gadgets'],
  ['monitor', 'Monitor 24 Inch', 1_150_000, 'gadgets'],
  ['phone', 'Phone, 128 GB, with Box', 2_650_000, 'gadgets'],
  ['teapot', 'Porcelain Tea Set', 320_000, 'home'],
  ['shoes', 'Futsal Shoes, Size 40', 275_000, 'hobbies'],
  ['handbag', 'Leather Office Bag', 690_000, 'fashion'],
  ['bicycle', 'Children’s Bicycle, 16 Inch', 550_000, 'hobbies'],
  ['lamp', 'Rattan Floor Lamp', 410_000, 'home'],
  ['guitar', 'Ukulele for Beginners', 190_000, 'hobbies'],
  ['watch', 'Sports Watch with Pulse Meter', 1_300_000, 'gadgets'],
  ['sofa', 'Reading Armchair', 1_050_000, 'home'],
];

/**
 * Compared with the photo and not with the product, so both teapots are new and every watch is
 * used.
 */
const neverUsed = ['teapot', 'handbag', 'lamp', 'shoes'];
/**
 * Takes turns through the list: the product at position 16 goes to position 4 here, as 16 % 6 is
 * 4. With 24 products each seller has four.
 */
const sellers = ['rizky', 'wulan', 'bayu', 'nadia', 'dimas', 'ayu'];
const people = employees.map(({ id }) => id);

/** What employees sell to each other. */
export const seedProducts = (): Product[] =>
  seeds.map(([photo, name, price, category, more = []], at) => {
    // The first product with a photo uses its name as the id, and later ones add their position:
    // the tea set at position 16 is "teapot-16". This keeps ids unique, but moving a line can
    // change them.
    const isFirst = seeds.findIndex(([other]) => other === photo) === at;
    const id = isFirst ? photo : `${photo}-${at}`;
    // A channel is kept when its number is 0, so a product may have several channels or none.
    const used = channels.filter((channel) => between(0, 2, `${id} ${channel.id}`) === 0);
    // Each position is one day older than the one before. The likes come from the first few
    // employees, and `ayu` is taken out afterwards, so that wishlist starts empty; as `ayu` heads
    // the list, a draw of 5 leaves four likes.
    return {
      id,
      name,
      price,
      condition: neverUsed.includes(photo) ? 'NEW' : 'USED',
      active: true,
      category: categories.find((each) => each.id === category),
      createdAt: day(-at).format('YYYY-MM-DD HH:mm:ss'),
      description: `${name}, well kept and complete. I can bring it to the Kivo Belora Tower on any office day, or send it by courier at your cost. Write to me for more photos; the price is open to a friendly talk.`,
      tags: name.toLowerCase().split(/\W+/).slice(0, 2),
      photos: [photo, ...more],
      sellerId: sellers[at % sellers.length],
      likedBy: people.slice(0, between(0, 9, `likes of ${id}`)).filter((who) => who !== 'ayu'),
      buyingChannels: used.map((buyingChannel) => ({
        buyingChannel,
        url: `${buyingChannel.name.toLowerCase()}.example.com/${id}`,
      })),
    };
  });
