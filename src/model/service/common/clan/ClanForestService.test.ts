/*
 * Follows a clan's forest through its life in a simulated world: opening it, the days until it
 * closes, the boxes its score earns, and the fall of the boss. The cases act through the service
 * or feed it server answers directly, then read the forest, the guards, the tips and the letters.
 */
import { expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { forestOf } from '@/model/meta/clan/ClanForest';
import { guardsOf } from '@/model/meta/clan/ClanGuards';
import { GameData } from '@/model/meta/GameData';
import { DAY } from '@/utils/spans';
import { clan, lastTip, playClan } from '../../../../../test/clan';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { sumGoods } from '../../../../../world/game/goods';
import { ClanForestService } from './ClanForestService';

/**
 * Looked up afresh at each call, so a check never holds on to the forest of a clan record that has
 * been replaced.
 */
const forest = () => forestOf(clan());
const guards = () => guardsOf(clan());

it('opens one for nothing, and none that is beyond the clan', async () => {
  const game = await playClan(ClanForestService);
  await game.act((own) => own.refreshForest(3));
  // Forest 3 needs level 5 and is refused before a request goes out. Forest 2 then uses up the
  // free opening, which leaves freeNum at 0.
  expect([lastTip(), forest().isOpen()]).toEqual(['仙盟等級達到5級開啟', false]);
  await game.act((own) => own.refreshForest(2));
  expect([forest().templateId, GameData.clanData.clan!.freeNum]).toEqual([2, 0]);
});

it('can be opened again in a new week by who had opened as many as a week allows', async () => {
  const game = await playClan(ClanForestService);
  // No free opening is left and 99 is past the weekly limit, so only the turn of the week can
  // allow another.
  Object.assign(GameData.clanData.clan!, { freeNum: 0, forestNum: 99 });
  await game.act((own) => own.refreshForest(1));
  expect([lastTip(), forest().isOpen()]).toEqual(['本週刷新次數已達上限', false]);
  await game.act(() => game.world.advance(7 * DAY));
  await game.act((own) => own.refreshForest(1));
  expect(forest().isOpen()).toBe(true);
});

it('tells its screens after a lost line that it has opened meanwhile', async () => {
  const game = await playClan(ClanForestService);
  const draw = vi.fn(() => forest().isOpen());
  // Registered once, before the answer is lost, so the listener has to outlast the reconnect and
  // be called with the forest already open.
  forest().onUpdate(game, draw);
  game.world.faults.aim('loseAnswer', 'refreshForest');
  await game.act((own) => own.refreshForest(2));
  await game.reconnect();
  expect(draw).toHaveLastReturnedWith(true);
});

it('calls the boss on the third day, ends on the fifth, and closes on the sixth', async () => {
  const game = await playClan(ClanForestService);
  await game.act((own) => own.refreshForest(1));
  await game.act((own) => own.enterForest());
  await game.flip('盟友攻擊小怪');
  const seen: unknown[] = [];
  for (let day = 1; day <= 5; day++) {
    // The opening day is day one, so the first row shows day two. The boss can be fought from the
    // second row on, the fourth has ended but is still open, and the fifth is closed with its
    // status back at 0.
    await game.act(() => game.world.advance(DAY));
    seen.push([forest().checkBossStatus(), forest().forestStatus, forest().isOpen()]);
  }
  expect(seen).toEqual([
    [false, 0, true],
    [true, 0, true],
    [true, 0, true],
    [true, 1, true],
    [false, 0, false],
  ]);
});

it('stands as the server says once it has closed, and may have no records', async () => {
  const game = await playClan(ClanForestService);
  await game.act((own) => own.refreshForest(1));
  const dots = () => GameData.featureData.getFeature(FeatureId.CLAN_FOREST).displayTipNum;
  expect(dots()).toBeGreaterThan(0);
  game.answer(51917, null);
  // This record is open and ended at once. The tip proves it, since a forest that isn't open gets
  // another text, and an ended one no longer counts for the dot.
  await game.act(() => game.answer(51915, { templateId: 1, forestStatus: 1, forestScore: 0, openTime: 1 }));
  Facade.getService(ClanForestService).enterForest();
  expect([lastTip(), forest().recordList, dots()]).toEqual(['本次秘境已結束，請找長老開啟秘境', [], 0]);
});

it('gives a box once, and when the boss falls its beast to the clan and the other boxes by letter', async () => {
  const game = await playClan(ClanForestService);
  const count = guards().guardList.length;
  await game.act((own) => own.refreshForest(1));
  await game.act((own) => own.enterForest());
  await game.flip('盟友攻擊小怪');
  await game.flip('盟友攻擊小怪');
  const [box] = forest().getBoxes();
  const [{ templateId }] = forest().pointList;
  // This news leaves out forestScore, so the score so far must be kept; were it taken as 0, the
  // box would no longer be due.
  game.answer(51913, { rankPlayerList: [], pointVO: { templateId, hp: 0, maxHp: 1, gone: false }, playerId: 1 });
  expect(forest().getBoxState(box)).toBe('due');
  await game.act((own) => own.receiveForestAward(box.id));
  expect(forest().getBoxState(box)).toBe('taken');
  await game.flip('秘境妖獸重傷');
  // Collected before the boss falls, because the forest is cleared then. The box opened above is
  // taken and so not among them.
  const due = forest()
    .getBoxes()
    .filter((other) => forest().getBoxState(other) === 'due');
  expect(due.length).toBeGreaterThan(0);
  await game.flip('盟友擊殺首領');
  expect([forest().isOpen(), guards().guardList.length]).toEqual([false, count + 1]);
  const letter = lettersOf(game.player).find(({ title }) => title === '妖獸秘境積分獎勵');
  // One letter carries the goods of all boxes that were due, added up, and the box taken by hand
  // isn't paid twice.
  expect(letter?.attachment).toEqual(sumGoods(due.flatMap(({ awardItems }) => awardItems)));
});
