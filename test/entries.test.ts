// An entry stays on the main screen as long as the server has something left to give there, and goes with the last of it.
import { expect, it, vi } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import * as services from '@/model/service/services';
import { DAY } from '@/utils/spans';
import { credit } from '../world/features/shop/payments';
import type { Player } from '../world/game/Player';
import { Refusal } from '../world/game/Refusal';
import { playGame } from '../world/playGame';
import { needRow, rowsOf } from '../world/sheets';

type Game = Awaited<ReturnType<typeof playGame>>;
/** What is given one by one: "mailRO.attach", and of what. "pay" buys it for money. */
type Gift = [call: string, id: number];

/** By then the slowest of them has given all. */
const DAYS = 10;
/** More than any gift asks for. */
const PAYS_ALL = 1005;
const BANK = 8101;

const each = (call: string, rows: readonly { id?: number }[]) => rows.map(({ id = 0 }): Gift => [call, id]);

function give(player: Player, [call, id]: Gift): void {
  const [object, method] = call.split('.');
  if (call === 'pay') credit(player, needRow('shopItem', id), 1);
  else player.world.remotes.callsOf(object, 'methods').get(method)!(player, id);
}

const entries: Record<string, { feature: number; pays?: number; begin?: (game: Game) => unknown; gifts: Gift[] }> = {
  'the bank, also after its activity': {
    feature: 24001,
    pays: BANK,
    begin: ({ press }) => press('activity', '結束活動 (編號)', '3015'),
    gifts: each('openActivityRO.bankReceiveAward', rowsOf('bank')),
  },
  'the first payments': {
    feature: 10001,
    pays: PAYS_ALL,
    gifts: each('giftRO.receiveFirstRecharge', rowsOf('firstRecharge')),
  },
  'gifts that pay their price back': {
    feature: 10004,
    gifts: [
      ...each('giftRO.buyZeroGift', rowsOf('zeroGift')),
      ...each(
        'giftRO.receiveZeroGift',
        rowsOf('zeroGift').filter(({ buyDiamond }) => buyDiamond),
      ),
    ],
  },
  "a day's payments": {
    feature: 30001,
    pays: PAYS_ALL,
    gifts: each('commonActivityRO.receiveTodayFirstRechargeAward', rowsOf('todayFirstRecharge')),
  },
  'packs for what was reached': {
    feature: 16001,
    begin: async ({ press }) => {
      for (const { id } of rowsOf('deliveryGift')) await press('deliveryGiftRO', '送出限時禮包 (1到3)', `${id}`);
    },
    gifts: rowsOf('deliveryGift').map(({ id = 0, shopItemId }) =>
      shopItemId ? ['pay', shopItemId] : ['deliveryGiftRO.buyGift', id],
    ),
  },
};

it.each(Object.keys(entries))('keeps an entry until all is taken: %s', async (name) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const { feature, pays, begin, gifts } = entries[name]!;
  const game = await playGame('player', ...Object.values(services));
  const { player, world } = game;
  const shows = () => GameData.featureData.getFeature(feature).display;
  const hidden: Gift[] = [];
  /** Whether the server has anything against it today. */
  const take = (gift: Gift) => {
    try {
      world.step(() => give(player, gift));
      return true;
    } catch (fault) {
      if (fault instanceof Refusal) return false;
      throw fault;
    }
  };
  if (pays) take(['pay', pays]);
  await begin?.(game);
  let left = gifts;
  for (let day = 0; left.length && day < DAYS; day++) {
    if (day) world.step(() => world.advance(DAY));
    for (const gift of left) {
      await game.settle();
      // As at midnight, or when anything else has opened.
      GameData.featureData.openFeatureList();
      const isThere = shows();
      if (!take(gift)) continue;
      left = left.filter((one) => one !== gift);
      if (!isThere) hidden.push(gift);
    }
  }
  await game.settle();
  expect({ left, hidden, shows: shows() }).toEqual({ left: [], hidden: [], shows: false });
});
