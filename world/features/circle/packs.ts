import { DAY } from '@/utils/spans';
import type { Player } from '../../game/Player';
import type { Ware, Wares } from '../activity/blocks';

/** A pack that the client knows only from what the server says of it. */
export interface Pack extends Ware {
  desc: string;
}

/** When the count begins anew; 0: with the next run. */
export const renewalOf = ({ world: { clock } }: Player, { per }: Ware) => (per === 'day' ? clock.dayStart() + DAY : 0);

export function packRecords(player: Player, packs: Wares<Pack>, wares: readonly Pack[]) {
  const bought = new Map(packs.records(player).map((one) => [one.templateId, one.bought]));
  return wares.map(({ id, desc, awards: award = [], costs, shopItem: shopId = 0, limit: limitNum = 0, per }) => ({
    id,
    order: id,
    desc,
    award,
    consume: costs?.[0] ?? null,
    shopId,
    limitNum,
    limitType: per === 'day' ? 2 : 1,
    buyCount: bought.get(id) ?? 0,
    refreshTime: renewalOf(player, { id, per }),
  }));
}
