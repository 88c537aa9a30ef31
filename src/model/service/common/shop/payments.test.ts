import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { Facade, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { NetService } from '@/model/service/common/account/NetService';
import * as services from '@/model/service/services';
import { SDKManager } from '@/platform/SDKManager';
import { DAY, MINUTE } from '@/utils/spans';
import { playGame } from '../../../../../world/playGame';
import { PaymentService } from './PaymentService';

const TOKENS = [38000001, 38000002];

beforeEach(() => {
  ClientConfig.bank = true;
  vi.spyOn(console, 'info').mockImplementation(() => {});
});
afterEach(() => void vi.restoreAllMocks());

const item = (id: number) => () => GameData.itemData.getItemNum(id);
const bought = (shop: number, id: number) => () => GameData.shopData.getShop(shop)?.itemMap[id]?.bought;

interface Kind {
  id: number;
  /** What the player has of it. */
  had(): unknown;
  /** With whose end it can't be bought any more. */
  activity?: number;
  /** Money's worth comes in place of what he has already, or of what has ended. */
  isRight?: boolean;
}

const { profile } = GameData;
const kinds: Record<string, Kind> = {
  jade: { id: 1004, had: item(JADE) },
  'a month card': { id: 7101, had: () => GameData.cardData.cardMap[1]?.level, isRight: true },
  'a privilege card': { id: 7201, had: () => GameData.cardData.cardMap[2]?.endTime },
  supplies: { id: 9201, had: () => profile.simpleData.supplyGiftTime, isRight: true },
  'a fund': { id: 11201, had: () => GameData.fundGiftData.giftGroupMap[1]?.isRecharge, activity: 3022, isRight: true },
  'a bank': { id: 8101, had: () => profile.activityData.bank.bankId, activity: ActivityId.BANK, isRight: true },
  "the hunt's pass": {
    id: 5201,
    had: () => GameData.openWeaponData.buyHighOpenWeaponPass,
    activity: ActivityId.OPEN_WEAPON,
    isRight: true,
  },
  "the heroes' pass": { id: 9741, had: () => GameData.upData.typeDic[1]?.buyHighPass, activity: 3006, isRight: true },
  'the merge login pass': { id: 8701, had: bought(1, 8701), activity: 7004, isRight: true },
  "a beast's pack": { id: 9343, had: item(JADE), activity: ActivityId.MONSTER },
  'all deals of the day': { id: 2427, had: item(JADE), isRight: true },
};

async function start() {
  const game = await playGame('player', ...Object.values(services));
  Object.assign(ClientConfig, { userInfo: null, debug: false });
  for (const id of TOKENS) game.player.bag.take([{ id, num: game.player.bag.count(id) }]);
  await game.settle();
  return game;
}
type Played = Awaited<ReturnType<typeof start>>;

/** Opens the publisher's window, which closes without a word, and gives the order's number. */
async function order(game: Played, id: number): Promise<string> {
  const pay = vi.spyOn(SDKManager, 'pay').mockReturnValue().mockClear();
  Facade.getService(PaymentService).recharge(GameConfig.getShopItemTemplate(id));
  await game.settle();
  expect(pay).toHaveBeenCalledOnce();
  const [info, ended] = pay.mock.lastCall!;
  ended!(false);
  return (info as { orderId: string }).orderId;
}

/** What happens between the order and the publisher's word that it was paid. */
const cases: Record<string, (game: Played, kind: Kind) => unknown> = {
  'with the game loaded anew': (game) => game.logInAnew(),
  'with the line cut': () => Facade.getService(NetService).close(),
  // The first news after so long end the line, and what follows them is dropped.
  'with the player in his bank for minutes': () => {
    Facade.notify('ON_HIDE');
    vi.setSystemTime(Date.now() + 6 * MINUTE);
  },
  'on the next day': async (game) => {
    game.world.advance(DAY);
    await game.settle();
    await game.settle();
  },
  'after its event': (game, { activity }) => game.press('activity', '結束活動 (編號)', `${activity}`),
  // The first of them at once.
  twice: async (game, { id }) => game.press('shop', '已付款 (訂單編號)', await order(game, id)),
};

it.each(Object.entries(kinds))('brings %s however it was paid, and says so', async (_, kind) => {
  for (const [when, meanwhile] of Object.entries(cases)) {
    if (when === 'after its event' && !kind.activity) continue;
    const game = await start();
    const orderId = await order(game, kind.id);
    const before = kind.had();
    await meanwhile(game, kind);
    await game.press('shop', '已付款 (訂單編號)', orderId);
    Facade.notify('ON_SHOW');
    if (!Service.isConnected()) await game.logInAnew();
    await game.settle();

    const good = GameConfig.getShopItemTemplate(kind.id)!;
    const told = game
      .shown('TipsView.showAlert')
      .flat()
      .filter((text) => text.startsWith('儲值成功'));
    const isLate = !!kind.isRight && (when === 'twice' || when === 'after its event');
    const last = `儲值成功${isLate ? '，仙玉已寄至信箱' : ''}：${good.name}`;
    expect([when, told]).toEqual([when, when === 'twice' ? [`儲值成功：${good.name}`, last] : [last]]);
    expect([when, GameData.mailData.mailList.some(({ title }) => title === good.name)]).toEqual([when, isLate]);
    if (!isLate) expect([when, kind.had()]).not.toEqual([when, before]);
  }
});
