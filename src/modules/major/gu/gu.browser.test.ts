import { beforeEach, expect, it } from 'vitest';
import { AwardResultView } from '@/component/award/AwardResultView';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { CANDLE, CENTIPEDE, COIN, DREAMER } from '../../../../world/features/gu/kinds';
import { GuEquipView } from '../warrior/gu/GuEquipView';
import { ItemGuInfoView } from './bag/ItemGuInfoView';
import { GuWashView } from './info/wash/GuWashView';
import { GuListView } from './list/GuListView';
import { GuMergeView } from './merge/GuMergeView';

const INK = 221;
const TO_LINKS = ['feature1004', `warrior${INK}`, 'nextTabs', 'feature10040108'];
const TO_GU = [...TO_LINKS, 'guBtn'];
const [FURNACE, BAG] = ['feature10021703', 'feature10021704'];

const { guData, itemData, warriorData } = GameData;
const gu = (id: number) => guData.guMap[id];
const slots = () => warriorData.getWarrior(INK)!.gear.guList.map((slot) => slot.gu);
const cards = () => itemData.getItemPack(8).getItemList();

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
});

const tap = (...names: string[]) => game.tapInTurn(...names);

it('links a gu to a hero, wakes another, raises it, and leads back to whom one serves', async () => {
  await tap(...TO_LINKS, 'guSlot1', '替換');
  expect(slots()[0]).toBe(gu(DREAMER));
  await tap('斷連結');
  expect(slots()[0]).toBeNull();
  await tap('closeBtn', 'guBtn', `gu${COIN}`);
  await game.until(() => gu(COIN).activated);
  const [list] = game.all(GuListView);
  const shown = () => list.starBar.label;
  expect(shown()).toContain('15/20');
  await game.waitFor('靈\n蠱\n甦\n醒');
  await game.rest(2000);
  await game.tapAt(360, 60);
  await game.rest(2000);

  await tap(`gu${COIN}`, 'feature1002170102', 'starBtn');
  await game.until(() => gu(COIN).star === 2);
  await game.rest(4000);
  await game.tapAt(360, 100);
  await game.rest(2000);
  await tap('backBtn', `gu${CENTIPEDE}`, 'guLink1');
  expect(game.all(GuEquipView)[0].warrior).toBe(warriorData.getWarrior(101));
});

it('leads from a gu whose card is missing to where cards are made', async () => {
  await tap(...TO_GU, '橙', `gu${CANDLE}`, '靈蠱融煉');
  await game.until(() => game.all(GuMergeView).length);
});

it('washes a gu until its talent breaks through, and keeps the locks as the server has them', async () => {
  await tap(...TO_GU, `gu${DREAMER}`, 'feature1002170103', 'lock1');
  expect(gu(DREAMER).lockAttr).toEqual([1]);
  game.world.faults.aim('refuse', 'lockAttr');
  await tap('lock2');
  expect(gu(DREAMER).lockAttr).toEqual([1]);

  await game.press('下次洗髓全橙');
  await tap('washBtn', 'lock2');
  expect(game.text).toContain('保存/放棄洗髓結果後才可更改鎖定');

  // Quicker than the server, he would save what he hasn't seen.
  const [page] = game.all(GuWashView);
  const before = gu(DREAMER).attRate;
  page.washBtn.event('click');
  page.saveBtn.event('click');
  await game.rest();
  expect([gu(DREAMER).attRate, gu(DREAMER).hasWashResult]).toEqual([before, true]);

  await game.press('下次洗髓全橙');
  await tap('washBtn');
  await tap('switchBtn', 'saveBtn', 'talentBtn');
  await game.until(() => gu(DREAMER).talentLevel === 2);
  expect([gu(DREAMER).lockAttr, gu(DREAMER).attRate]).toEqual([[], 0]);
});

it.each([
  ['after the cards have flown', 3000],
  ['when the player leaves in between', 400],
])('shows what the furnace has made once, %s', async (_, ms) => {
  const count = cards().length;
  await tap(...TO_GU, FURNACE, 'fastAddBtn', 'startBtn');
  await game.tap(await game.waitFor('確定'));
  await game.until(() => game.all(GuMergeView)[0].isPlaying);
  await game.pass(ms);
  if (ms < 1000) await game.tap('feature10021701');
  await game.until(() => game.all(AwardResultView).length);
  await game.rest(3000);
  expect([game.all(AwardResultView).length, cards().length]).toEqual([1, count - 2]);
});

it('lets go of the furnace after a refusal', async () => {
  game.world.faults.aim('refuse', 'merge');
  await tap(...TO_GU, FURNACE, 'fastAddBtn', 'startBtn', '確定', 'startBtn', '確定');
  await game.until(() => game.all(AwardResultView).length);
});

it("shows a card's lock as the server has it, also after a refusal", async () => {
  await tap(...TO_GU, BAG);
  const first = game.find('gridBox').localToGlobal(new Point(68, 60));
  await game.tapAt(first.x, first.y);
  await game.rest();
  const [view] = game.all(ItemGuInfoView);
  const { label } = view.lockBtn;
  game.world.faults.aim('refuse', 'lockItem');
  await tap('lockBtn');
  expect([view.lockBtn.label, view.item.lock]).toEqual([label, false]);
  await tap('lockBtn');
  expect([view.lockBtn.label === label, view.item.lock]).toEqual([false, true]);
});
