/*
 * Plays the takeout orders against a simulated world, from the first list to the stage awards.
 * Each test starts a new game, acts through the services, lets the game settle and then reads
 * innData, the red dot or the stubbed views. Time runs on two clocks, the world's and the
 * engine's, which pass moves together.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { ActivityId } from '@/conf/activity/ActivityId';
import { COPPER } from '@/conf/goods';
import { InnFeature } from '@/conf/inn/InnConstants';
import { Facade } from '@/core/mvc';
import { AlertView, AwardResultView, TipsView } from '@/core/ui';
import { clock, runCallback } from '@/engine';
import { PromptData } from '@/model/meta/feature/PromptData';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { Quests } from '@/model/meta/quests/Quests';
import { ActivityService } from '@/model/service/activity/ActivityService';
import { OVERTIME_PROMPT } from '@/model/service/common/inn/InnTakeoutService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { CallLater } from '@/utils/CallLater';
import { MINUTE } from '@/utils/spans';
import { playGameIn } from '../../../../../world/playGame';
import { InnTakeoutService } from './InnTakeoutService';

const [PORRIDGE, NOODLES] = [1, 5];

const { innData, featureData, promptData, itemData } = GameData;
const takeouts = () => Facade.getService(InnTakeoutService);
const held = (id: number) => itemData.getItemNum(id);

let game: Awaited<ReturnType<typeof playGameIn>>;
const [alert, awards, tip] = [vi.fn(), vi.fn(), vi.fn()];
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  for (const spy of [alert, awards, tip]) spy.mockClear();
  game = await playGameIn(
    { terse: true },
    'player',
    ActivityService,
    InnTakeoutService,
    ItemService,
    QuestsService,
    FightService,
    WarriorService,
  );
  // The views are replaced by spies, so a popup can be checked by its call.
  Object.assign(AlertView, { confirm: alert });
  Object.assign(AwardResultView, { alert: awards });
  Object.assign(TipsView, { showAlert: tip });
});

function dots() {
  // The tip is worked out by deferred calls, which have to be run by hand before the number is
  // read. splice empties the list first, so a call added meanwhile waits for the next time.
  for (const { caller, fn } of CallLater.list.splice(0)) fn.call(caller);
  return featureData.getFeature(InnFeature.TAKEOUT).displayTipNum;
}

async function pass(ms: number) {
  // The world goes ahead first, so that requests sent by the game's own timers are answered at the
  // new time.
  game.world.advance(ms);
  await game.settle();
  clock.advance(ms);
  await game.settle();
}

/** Accepts an order, whatever has been ordered. */
async function accept(templateId: number) {
  await game.press('inn', '外送點餐 (單號)', String(templateId));
  takeouts().acceptTakeout(templateId);
  await game.settle();
  return innData.getAcceptedQuestsInnTakeout()!.getQuests()!;
}

it('come with their activity: three at once, then one after another, until five wait', async () => {
  expect(innData.innTakeoutList).toHaveLength(3);
  // Three orders on the list and seven from the order counter; no stage award is due yet.
  expect(dots()).toBe(3 + 7);
  await pass(4 * MINUTE);
  takeouts().getInnTakeoutList();
  await game.settle();
  expect(innData.innTakeoutList).toHaveLength(3);
  // Read after 9, 14 and 19 minutes: 4 orders, then 5, and the third time still 5. The list has to
  // be asked for each time, as new orders come with the answer.
  for (const count of [4, 5, 5]) {
    await pass(5 * MINUTE);
    takeouts().getInnTakeoutList();
    await game.settle();
    expect(innData.innTakeoutList).toHaveLength(count);
  }
});

it('bring an award, and more when they are quick', async () => {
  const before = held(COPPER);
  const quests = await accept(PORRIDGE);
  Facade.getService(QuestsService).hand(quests.templateId);
  await game.settle();
  // A quick delivery brings 600 copper on top of 800, and 20 points.
  expect([held(COPPER) - before, innData.takeoutScore]).toEqual([800 + 600, 20]);
  expect(awards).toHaveBeenCalledOnce();
  expect(innData.getAcceptedQuestsInnTakeout()).toBeNull();

  await accept(PORRIDGE);
  // After eleven minutes the extra is gone: 800 copper and 10 points are added, which makes 2200
  // and 30 in all.
  game.world.advance(11 * MINUTE);
  Facade.getService(QuestsService).hand(quests.templateId);
  await game.settle();
  expect([held(COPPER) - before, innData.takeoutScore]).toEqual([2 * 800 + 600, 30]);
});

it('are still on their way when only the handover is left', async () => {
  const { templateId } = await accept(PORRIDGE);
  // The quest now waits only for the handover, yet it must still be found as the accepted order.
  game.answer(3601, { templateId, status: Quests.STATUS_COMPASSABLE });
  expect(innData.getAcceptedQuestsInnTakeout()?.templateId).toBe(PORRIDGE);
});

it('are carried one at a time, and can be given up', async () => {
  await accept(PORRIDGE);
  await game.press('inn', '外送點餐 (單號)', String(NOODLES));
  takeouts().acceptTakeout(NOODLES);
  await game.settle();
  expect(tip).toHaveBeenLastCalledWith('先送完手上的這一份');
  takeouts().giveUpTakeout(PORRIDGE);
  await game.settle();
  expect(innData.getAcceptedQuestsInnTakeout()).toBeNull();
  expect(innData.innTakeoutList.map(({ templateId }) => templateId)).not.toContain(PORRIDGE);
});

it('are refused by who wants a fight first', async () => {
  const quests = await accept(NOODLES);
  const hand = () => Facade.getService(QuestsService).hand(quests.templateId);
  hand();
  await game.settle();
  expect(tip).toHaveBeenLastCalledWith('任務尚未完成');

  const fights = Facade.getService(FightService);
  // The fight is against the first target that the quest needs; only when it has been played to
  // its end does the same handover succeed.
  fights.startFight(new FightParamsContext(32, { targetId: quests.getTemplate().getNeedIds()[0] }));
  await game.settle();
  const record = GameData.fightData.fight!;
  fights.rpc('fightRO', 'startFight', [record.data.id]);
  await game.settle();
  fights.playEnd(record);
  await game.settle();
  hand();
  await game.settle();
  expect(innData.takeoutScore).toBe(20);
});

it('are given up after twenty minutes, which a prompt tells', async () => {
  await accept(PORRIDGE);
  // One minute over the limit: the check each minute asks for the list, and the answer no longer
  // holds the order.
  await pass(21 * MINUTE);
  expect(innData.getAcceptedQuestsInnTakeout()).toBeNull();
  const prompt = promptData.getListByType(PromptData.TYPE_ICON).find(({ id }) => id === OVERTIME_PROMPT)!;
  runCallback(prompt.callBack);
  expect(alert).toHaveBeenCalledOnce();
  expect(promptData.getListByType(PromptData.TYPE_ICON)).not.toContain(prompt);
});

it('open awards by their score, which show together when several come', async () => {
  await game.press('inn', '外送積分 (分)', '80');
  const before = dots();
  takeouts().receiveTakeoutStage(1);
  await game.settle();
  expect([dots(), innData.innTakeoutStageReceived]).toEqual([before - 1, [1]]);
  // Two stages in one answer are added to the one received before, and a single popup shows both
  // awards.
  game.answer(4356, [2, 3]);
  expect(innData.innTakeoutStageReceived).toEqual([1, 2, 3]);
  expect(awards.mock.lastCall![0].awardList).toHaveLength(2);
});

it('count for the red dot by the stage: when the kitchen has closed, only the one under way', async () => {
  const at = (stage: number) => {
    // Setting the field tells nobody, so the tip is asked for by hand.
    GameData.activityData.getActivity(ActivityId.INN_TAKEOUT)!.stage = stage;
    takeouts().checkTakeoutTip();
    return dots();
  };
  // The same three orders count 3 + 7 in the first stage, 3 without the counter in the second, and
  // 0 in the last, as none has been accepted.
  expect([at(1), at(2), at(3)]).toEqual([3 + 7, 3, 0]);
  await accept(PORRIDGE);
  expect(at(3)).toBe(1);
});
