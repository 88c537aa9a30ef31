import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { rowsOf } from '../../sheets';
import { activity, Wares } from './blocks';

const LOOK_AGAIN = 44441;
const BOUGHT = 44442;
const CHANGED = 44443;

const gifts = activity(7005);
const batchOf = gifts.area('mergeGiftBatch', () => ({ batch: 1 }));

const packs = new Wares(gifts, 'mergeGifts', {
  wares: rowsOf('mergeGift').map(({ id, batch, award, shopId }) => ({
    id,
    batch,
    awards: award,
    shopItem: shopId,
    limit: 1,
  })),
  isOffered: (player, { batch }) => batch === batchOf(player).batch,
  sold(player, { templateId }) {
    player.push(BOUGHT, templateId);
    if (packs.records(player).every(({ bought }) => bought)) bringNext(player);
  },
});

/** After the last batch nothing comes. */
function bringNext(player: Player): void {
  const state = batchOf(player);
  if (!rowsOf('mergeGift').some(({ batch }) => batch === state.batch + 1)) return;
  state.batch++;
  player.push(CHANGED, { mergeGiftBatch: state.batch });
}

gifts.on({
  /** The packs remind of themselves once a day. */
  login: (player) => player.push(LOOK_AGAIN),
  leave(player) {
    batchOf(player).batch = 1;
    const bought = packs.of(player);
    for (const id of Object.keys(bought)) Reflect.deleteProperty(bought, id);
  },
});

export default remote({
  activities: [gifts],
  arrive(player: Player) {
    Object.assign(player.profile.activityData, {
      mergeGiftBought: Object.keys(packs.of(player)).map(Number),
      mergeGiftBatch: batchOf(player).batch,
    });
  },
  methods: { buyMergeGift: takes([int], (player, id) => packs.buy(player, id)) },
  paidGoods: packs.paidGoods,
  switches: { 合服禮包換下一批: bringNext },
});
