import { DAY, WEEK } from '@/utils/spans';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { takes } from '../../game/remote';
import { type Timed, type Ware, Wares } from '../activity/blocks';

const LIMIT_TYPES = { run: 1, day: 2, week: 3, month: 4 };

/** When the count of a limit begins anew; 0 when it doesn't. */
function renewalOf({ world: { clock } }: Player, { per = 'run' }: Ware): number {
  if (per === 'day') return clock.dayStart() + DAY;
  return per === 'week' ? clock.weekStart() + WEEK : 0;
}

export interface Pack extends Ware {
  desc: string;
}

type PackCodes = [list: 65407 | 65408 | 65409 | 65410, sold: 65411 | 65412 | 65413 | 65414];

/** The packs of one event of the festival, for money, for goods, or free. */
export function packShop<P extends Pack>(name: string, timed: Timed, wares: P[], [LIST, SOLD]: PackCodes) {
  const pile = new Wares<P>(timed, name, {
    wares,
    sold(player, { templateId: id, bought: buyCount }) {
      const ware = wares.find((one) => one.id === id)!;
      player.push(SOLD, { id, buyCount, refreshTime: renewalOf(player, ware) });
    },
  });
  const recordOf = (
    player: Player,
    { awards, costs, shopItem, limit = 0, per = 'run', ...rest }: P,
    order: number,
  ) => ({
    ...rest,
    order,
    award: awards,
    consume: costs?.[0] ?? null,
    shopId: shopItem ?? 0,
    limitType: LIMIT_TYPES[per],
    limitNum: limit,
    refreshTime: renewalOf(player, { id: 0, per }),
  });
  return {
    pile,
    show(player: Player) {
      if (!timed.isOn(player.world)) return player.push(LIST, []);
      const bought = new Map(pile.records(player).map((one) => [one.templateId, one.bought]));
      player.push(
        LIST,
        wares.map((ware, i) => ({ ...recordOf(player, ware, i + 1), buyCount: bought.get(ware.id) ?? 0 })),
      );
    },
    buy: takes([int], (player, id) => pile.buy(player, id)),
  };
}
