/*
 * Plays the limited hero event, theme 1, against a simulated world: draws, login days, the pass,
 * the shop, star gifts and the boss. Most tests call the service, settle, and compare the theme's
 * fields. Others hand an answer to the client directly or write into the theme, to reach states
 * that the world would not readily produce. The theme lives in the shared GameData, and a test has
 * to settle before it reads what a request has changed.
 */
import { expect, it, onTestFinished, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ActivityService } from '@/model/service/activity/ActivityService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { DateUtil } from '@/utils/DateUtil';
import { playGameIn } from '../../../../../world/playGame';
import { WarriorUpService } from './WarriorUpService';

const [TICKET, CURRENCY] = [32400021, 10100057];

/**
 * Returns the theme object itself, not a copy, so later expectations see what answers have written
 * into it.
 */
async function enter() {
  const game = await playGameIn(
    { terse: true },
    'player',
    ActivityService,
    ItemService,
    FightService,
    WarriorUpService,
  );
  const theme = GameData.upData.typeDic[1];
  return { game, theme, service: Facade.getService(WarriorUpService) };
}
const tickets = () => GameData.itemData.getItemNum(TICKET);

it('draws once a day for free, and brings the chosen hero with the sixtieth draw at the latest', async () => {
  const { game, theme, service } = await enter();
  service.chooseLotteryInfo(1, theme.getTypeInfoList()[1].id);
  await game.settle();
  // Counted after the hero was chosen and before the first draw, so that the difference holds
  // nothing but the price of draws.
  const before = tickets();
  service.lottery(1, 1);
  // The first call sets `isDrawing` at once, so the second one returns without a request. One draw
  // is counted, and being the free one it costs no ticket.
  service.lottery(1, 1);
  await game.settle();
  expect([tickets(), theme.lotteryCount]).toEqual([before, 1]);
  let longest = 0;
  for (let i = 0; i < 9; i++) {
    // An answer with awards leaves the lock on. Without this line the next call of `lottery` would
    // return at once and the count would stand still.
    GameData.upData.isDrawing = false;
    service.lottery(1, 10);
    await game.settle();
    // The counter is looked at after each ten draws; if it stays under 60, the chosen hero has
    // come in time.
    longest = Math.max(longest, theme.ensureCount);
  }
  // One free draw and nine times ten make 91, of which 90 were paid for with a ticket each.
  expect([theme.lotteryCount, longest < 60]).toEqual([91, true]);
  expect(tickets()).toBe(before - 90);
});

it('draws for the only hero of a theme without a choice', async () => {
  const { theme } = await enter();
  const [one, other] = theme.getTypeInfoList();
  const heroes = vi.spyOn(theme, 'getTypeInfoList').mockReturnValue([one]);
  // No hero has been chosen. With a single candidate the theme takes that one; with two, `target`
  // stays null until the player decides.
  theme.lotteryInfoId = 0;
  expect(theme.target).toBe(one);
  heroes.mockReturnValue([one, other]);
  expect(theme.target).toBeNull();
});

it('lets the player draw anew after a draw that has brought nothing', async () => {
  const { game, theme } = await enter();
  GameData.upData.isDrawing = true;
  // The answer has no `awardItems`. The counts are taken over all the same, the lock is released,
  // and no result screen opens.
  game.answer(2211, { type: 1, ensureCount: 3, lotteryCount: 7 });
  expect([theme.lotteryCount, GameData.upData.isDrawing]).toEqual([7, false]);
  expect(game.opened.map(([screen]) => screen)).not.toContain('WarriorLotteryResultCmd');
});

it('pays a reached day once', async () => {
  const { game, theme, service } = await enter();
  const [first, second, third] = theme.totalLoginAwardList;
  // The player of the world has reached two login days, so the third award is still out of reach.
  expect([first, second, third].map((day) => theme.getLoginState(day))).toEqual(['due', 'due', 'unreached']);
  service.receiveTotalLogin(first);
  await game.settle();
  expect(theme.getLoginState(first)).toBe('received');
});

it('raises the pass, takes a level, and sells levels in the last three days only', async () => {
  const { game, theme, service } = await enter();
  expect([theme.passLevel, theme.isPassDue(9), theme.isPassDue(10)]).toEqual([12, false, true]);
  service.receivePassLevelAward(1, 10);
  await game.settle();
  expect(theme.passBaseReceives).toContain(10);
  // The client sends this request, as it doesn't check the date itself; outside the last three
  // days the world leaves the level at 12.
  service.buyLevel(1, 2);
  await game.settle();
  expect(theme.passLevel).toBe(12);
  await game.press('summon', '限時活動最後三天');
  service.buyLevel(1, 2);
  await game.settle();
  // The same purchase now counts: 12 and 2 make 14.
  expect([theme.passLevel, theme.isPassDue(11)]).toEqual([14, false]);
});

it('counts a level without a high award as taken once its base award is', async () => {
  const { theme } = await enter();
  // With the high pass, level 10 is due although its base award was taken, because the high one is
  // still open.
  Object.assign(theme, { buyHighPass: true, passBaseReceives: [10], passHighReceives: [] });
  const isDue = [theme.isPassDue(10)];
  const [level] = theme.passLevelList;
  // The same level without a high award: nothing is left to take, so the level must not be due any
  // longer.
  vi.spyOn(theme, 'passLevelList', 'get').mockReturnValue([{ ...level, level: 10, highAward: [] } as typeof level]);
  expect([...isDue, theme.isPassDue(10)]).toEqual([true, false]);
});

it('takes levels that were bought without any award yet', async () => {
  const { game, theme } = await enter();
  // Both lists come as null when nothing has been taken. The theme has to turn them into empty
  // lists, or the question whether a level is due would fail on them.
  game.answer(2223, { type: 1, passLevel: 20, passBaseReceives: null, passHighReceives: null });
  expect([theme.passLevel, theme.passBaseReceives, theme.isPassDue(20)]).toEqual([20, [], true]);
});

it('exchanges within the limit, and counts what is due', async () => {
  const { game, theme, service } = await enter();
  const [, many] = theme.exchangeList;
  service.exchange(many, 3);
  await game.settle();
  expect(theme.getExchangeLeft(many)).toBe(many.limitNum - 3);
  const [free] = theme.warriorGiftList;
  service.buyGift(free);
  await game.settle();
  expect([theme.getGiftLeft(free), theme.shopTabDic[2]]).toEqual([0, 0]);

  // The currency is given on the world's side. Its arrival in the bag makes the service count
  // anew, and two exchanges become affordable.
  game.world.step(() => game.player.bag.give([{ id: CURRENCY, num: 600 }]));
  await game.settle();
  expect(theme.shopTabDic[1]).toBe(2);
});

it('never runs out of an exchange without a limit', async () => {
  const { theme } = await enter();
  const [exchange] = theme.exchangeList;
  theme.exchangeInfo = { [exchange.id]: 9 };
  // After nine exchanges, a limit of 0 means there is no limit, and a limit of 5 leaves 0, not -4.
  const left = [0, 5].map((limitNum) => theme.getExchangeLeft({ ...exchange, limitNum } as typeof exchange));
  expect(left).toEqual([Number.POSITIVE_INFINITY, 0]);
});

it('renews the packs with their periods, and never runs out of one without a limit', async () => {
  const { theme } = await enter();
  const [pack] = theme.warriorGiftList;
  // Two were bought nine days ago, with a limit of 2. `limitType` 1 still counts them, so none is
  // left; 2 and 3 have begun a new period and offer both again.
  theme.giftList = [{ templateId: pack.id, bought: 2, refreshTime: DateUtil.now() - 9 * 86_400_000 }];
  const left = [1, 2, 3].map((limitType) => theme.getGiftLeft({ ...pack, limitNum: 2, limitType }));
  expect([...left, theme.getGiftLeft({ ...pack, limitNum: 0 })]).toEqual([0, 2, 2, Number.POSITIVE_INFINITY]);
});

it('gives what the locked partner has reached, and locks him for the run', async () => {
  const { game, theme, service } = await enter();
  const [own, other] = theme.getTypeInfoList();
  // As long as no partner is locked, the choice itself is what the dot stands for.
  expect(theme.typeTipDic[6]).toBe(1);
  service.selectWarrior(1, own.itemId);
  await game.settle();
  const due = theme.starGiftList.filter((gift) => theme.getStarState(gift) === 'due');
  expect(due.length).toBeGreaterThan(0);
  service.receiveStarGift(due[0]);
  await game.settle();
  expect(theme.getStarState(due[0])).toBe('received');
  // A second choice is sent but changes nothing: the first partner stays for the run.
  service.selectWarrior(1, other.itemId);
  await game.settle();
  expect(theme.starWarriorId).toBe(own.itemId);
});

it('proposes a partner where the server writes that none is locked in another way', async () => {
  const { theme } = await enter();
  const [hero] = theme.getTypeInfoList();
  // Here -1 stands for no locked partner. It must not pass for a card, and the proposed hero has
  // to be shown without being locked.
  theme.setData({ starWarriorId: -1 });
  theme.proposeStar(hero.id);
  expect([theme.isStarLocked, !!theme.getStarWarrior()]).toEqual([false, true]);
});

it('begins anew with a theme that did so while the line was down', async () => {
  const { game, theme } = await enter();
  const { itemId } = theme.getTypeInfoList()[0];
  Object.assign(theme, { lotteryCount: 40, passHighReceives: [3], temporaryTemplateId: itemId });
  // The record holds just the template and the pass level. What it leaves out must fall back to
  // its start value and not keep that of the earlier run; `temporaryTemplateId` stays.
  GameData.upData.setData({ themes: [{ templateId: 1, passLevel: 2 }] });
  expect(theme).toMatchObject({ lotteryCount: 0, passLevel: 2, passHighReceives: [], temporaryTemplateId: itemId });
  await game.settle();
});

it('takes its quests with it when it ends, and leaves those of other themes', async () => {
  const { game, theme } = await enter();
  // The spies sit on objects of the shared GameData and would reach into later tests.
  onTestFinished(() => void vi.restoreAllMocks());
  const { questsData } = GameData;
  const activity = theme.getActivity()!;
  const other = questsData.limitUltimateQuestsList[0];
  // Makes one quest belong to theme 2, so that it has to survive the end of theme 1.
  vi.spyOn(other, 'getTemplate').mockReturnValue({ ...other.getTemplate(), warriorUpId: 2 } as never);
  const left = () => [...questsData.limitDailyQuestsList, ...questsData.limitUltimateQuestsList];
  const before = left().length;
  // The next run is on already.
  Facade.notify('ACTIVITY_STOP', activity);
  // While the activity is still running, the news of the stop removes nothing.
  expect([before > 2, left().length]).toEqual([true, before]);
  vi.spyOn(activity, 'isRunning').mockReturnValue(false);
  Facade.notify('ACTIVITY_STOP', activity);
  expect(left()).toEqual([other]);
  await game.settle();
});

it('takes damage awards until midnight brings the other boss', async () => {
  const { game, theme, service } = await enter();
  const { bossId } = theme;
  // The figure is in units of ten thousand: 35 makes 350,000 damage, which covers the awards at
  // 10,000, 100,000 and 300,000.
  await game.press('summon', '限時首領傷害 (萬)', '35');
  service.getLotteryInfo(1);
  await game.settle();
  const due = theme.getBossHurtAwardListByTypeAndDay().filter((award) => theme.getHurtState(award) === 'due');
  expect(due.map(({ hurt }) => hurt)).toEqual([10_000, 100_000, 300_000]);
  service.receiveHurtAward(1, due[0].id);
  await game.settle();
  expect(theme.getHurtState(due[0])).toBe('received');
  await game.press('summon', '更換限時首領');
  service.getLotteryInfo(1);
  await game.settle();
  // The damage is back at 0 and the list of taken awards is empty, so the award taken before is
  // now unreached.
  expect([theme.bossId === bossId, theme.hurt, theme.getHurtState(due[0])]).toEqual([false, 0, 'unreached']);
  expect(GameConfig.getWarriorUpBossTemplate(theme.bossId)?.type).toBe(1);
});
