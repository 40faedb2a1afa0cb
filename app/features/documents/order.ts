import type { Order } from './types';

export const isByName = (order: Order) => order.startsWith('NAME');
export const isRising = (order: Order) => order.endsWith('ASC');

/** Another kind of order begins rising; the same one turns round. */
export function nextOrder(order: Order, kind: 1 | 2): Order {
  const [rising, falling] =
    kind === 1
      ? (['NAMEASC', 'NAMEDESC'] as const)
      : (['CREATEDATEASC', 'CREATEDATEDESC'] as const);
  return order === rising ? falling : rising;
}
