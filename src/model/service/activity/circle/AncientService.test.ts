/*
 * Plays the digging event against a simulated world: setting a prize, digging, changing floors,
 * taking packs and starting another run. Each case starts a game, acts through AncientService or a
 * command of the world, lets the answers arrive, and checks the shared ancientData and the bag.
 * Two cases drop an answer on purpose to see how the client catches up.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { clock } from '@/engine';
import { AncientCell } from '@/model/meta/circle/AncientData';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { DAY } from '@/utils/spans';
import { playGame } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { AncientService } from './AncientService';

const PICKAXE = 33200011;
/**
 * The id of a prize for changeFinalAward; a finalAwardId of 0 means that none is set.
 */
const JADES = 1;
const { ancientData: data, itemData, featureData } = GameData;
const dot = () => featureData.getFeature(FeatureId.ANCIENT).displayTipNum;

async function start() {
  const game = await playGame('player', ActivityService, ItemService, QuestsService, AncientService);
  const service = Facade.getService(AncientService);
  // All calls are made before anything settles, so two of them act like two quick taps.
  const after = async (...calls: (() => unknown)[]) => {
    for (const call of calls) call();
    await game.settle();
  };
  const awards = () => game.shown('AwardResultView.alert').map(([{ awardList }]) => awardList.length);
  const press = (name: string) => game.press('ancientRO', name);
  return { ...game, service, after, awards, press };
}

const hidden = () => data.cellList.filter(({ status }) => status === AncientCell.HIDDEN);

it('digs once a tap, for a pickaxe, and only when a prize is set', async () => {
  const game = await start();
  const [cell, other] = hidden();
  await game.after(() => game.service.lottery(cell));
  // Without a prize the dig is refused and costs nothing: all 30 pickaxes are still there.
  expect([cell.status, itemData.getItemNum(PICKAXE)]).toEqual([AncientCell.HIDDEN, 30]);
  await game.after(() => game.service.changeFinalAward(JADES));
  await game.press('下一鎬挖到大獎');
  // The second tap comes while the first is unanswered and is dropped, so one cell opens and one
  // pickaxe is spent.
  await game.after(
    () => game.service.lottery(cell),
    () => game.service.lottery(other),
  );
  expect([cell.status, other.status, data.nextPos]).toEqual([AncientCell.PASSAGE, AncientCell.HIDDEN, cell.pos]);
  expect([itemData.getItemNum(PICKAXE), game.awards()]).toEqual([29, [1]]);
});

it('opens what lies around a bomb for nothing, and shows all of it without a screen', async () => {
  const game = await start();
  await game.after(() => game.service.changeFinalAward(JADES));
  await game.press('下一鎬炸出大獎');
  const before = hidden().length;
  await game.after(() => game.service.lottery(hidden()[0]));
  const craters = data.cellList.filter(({ status }) => status === AncientCell.CRATER);
  // Craters bring no award. If 25 cells were hidden before and 20 are now, 2 of them craters, the
  // one alert must list 3 awards.
  const brought = before - hidden().length - craters.length;
  expect([data.nextPos > 0, itemData.getItemNum(PICKAXE), game.awards()]).toEqual([true, 29, [brought]]);
});

it('keeps its cells from floor to floor, and asks for a new prize on each', async () => {
  const game = await start();
  const { cellList: before } = data;
  // A copy, since a list refilled in place would change along with the one it is compared to.
  const cells = [...before];
  await game.after(() => game.service.changeFinalAward(JADES));
  await game.press('下一鎬挖到大獎');
  await game.after(() => game.service.lottery(hidden()[0]));
  // Two calls at once lead down one floor only, to 2.
  await game.after(
    () => game.service.enterNextFloor(),
    () => game.service.enterNextFloor(),
  );
  expect([data.floor, data.finalAwardId, data.nextPos]).toEqual([2, 0, 0]);
  expect(data.cellList.every((cell, i) => cell === cells[i])).toBe(true);
  await game.press('古跡到最後一層');
  // Floor 4 is the last, so there is no template for a next one.
  expect([data.floor, data.getNextFloorTemplate()]).toEqual([4, null]);
});

it('learns what a dig has brought whose answer was lost', async () => {
  const game = await start();
  await game.after(() => game.service.changeFinalAward(JADES));
  // The server digs, but its answer gets lost, so the cell stays hidden here until the reconnect
  // brings the state.
  game.world.faults.aim('loseAnswer', 'lottery');
  const [cell] = hidden();
  await game.after(() => game.service.lottery(cell));
  expect(cell.status).toBe(AncientCell.HIDDEN);
  await game.reconnect();
  expect(cell.status).not.toBe(AncientCell.HIDDEN);
});

it('shows a free pack as taken once it has asked again after a lost answer', async () => {
  const game = await start();
  const free = data.giftList.find((gift) => gift.isFree())!;
  const shown: boolean[] = [];
  // Notes at each refresh of this pack whether it can still be bought.
  Facade.addNotify('ANCIENT_GIFT_REFRESH', free, () => shown.push(free.checkLimitBuy()));
  game.world.faults.aim('loseAnswer', 'buyGift');
  await game.after(() => game.service.buyGift(free));
  expect(shown).toEqual([]);
  // After 15 seconds without an answer the client has asked again, and the one refresh shows the
  // pack as used up.
  await game.after(() => clock.step(15_000));
  expect(shown).toEqual([false]);
});

it('begins another run on the first floor', async () => {
  const game = await start();
  await game.press('古跡到最後一層');
  // Six days are enough to pass from this run into the next.
  await game.after(() => game.world.advance(6 * DAY));
  await game.settle();
  expect([data.floor, data.finalAwardId]).toEqual([1, 0]);
});

it('has a dot for a free pack', async () => {
  const game = await start();
  expect(dot()).toBe(1);
  await game.after(() => game.service.buyGift(data.giftList[0]));
  // The free pack holds two pickaxes, which makes 32 of the 30 at the start.
  expect([dot(), itemData.getItemNum(PICKAXE)]).toEqual([0, 32]);
});
