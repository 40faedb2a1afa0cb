import type { Order } from './types';

export const isByName = (order: Order) => order.startsWith('NAME');
export const isRising = (order: Order) => order.endsWith('ASC');

/** A new kind of order starts ascending; choosing the same kind again reverses it. */
export function nextOrder(order: Order, kind: 1 | 2): Order {
  const [rising, falling] =
    kind === 1
      ? (['NAMEASC', 'NAMEDESC'] as const)
      : (['CREATEDATEASC', 'CREATEDATEDESC'] as const);
  return order === rising ? falling : rising;
}
