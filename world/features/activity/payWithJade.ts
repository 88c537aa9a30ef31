import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import { row } from '../../sheets';

/** Takes a cost. What is missing of it costs its price in jade. */
export function payWithJade({ bag }: Player, costs: readonly Partial<Goods>[]): void {
  const parts = costs.flatMap(({ id = 0, num = 0 }) => {
    const held = Math.min(num, bag.count(id));
    const price = row('item', id)?.price;
    return [
      { id, num: held },
      { id: price?.id ?? 0, num: (price?.num ?? 0) * (num - held) },
    ];
  });
  bag.take(parts.filter(({ num }) => num));
}
