import { describe, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { runCallback } from '@/engine';
import { FightOp } from '@/model/meta/fight/FightAction';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightTeamRecord } from '@/model/meta/fight/FightTeam';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { currentFight } from '../../../../../world/features/fight/fights';
import { playGame } from '../../../../../world/playGame';
import { ChatService } from '../../common/social/ChatService';
import { HornService } from '../../common/social/HornService';
import { FightService } from '../fight/FightService';
import { AreaArenaService } from './AreaArenaService';
import { ArenaService } from './ArenaService';

const TOKEN = 10100051;
const { arenaData, areaArenaData, featureData, fightData } = GameData;
const arena = () => Facade.getService(ArenaService);
const fights = () => Facade.getService(FightService);
const ranked = (rank: number) => arenaData.getPlayerList().find((player) => player.rank === rank)!;
const dots = (id: number) => featureData.getFeature(id).displayTipNum;

async function enter(account = 'player') {
  const game = await playGame(account, FightService, ArenaService, AreaArenaService, ChatService);
  game.world.step(() => account === 'new' && game.player.changeProfile({ level: 10 }));
  game.world.step(() => game.player.checkFeatures());
  arena().getPlayerList();
  await game.settle();
  const opened = (name: string) => game.opened.filter(([command]) => command === name).map(([, context]) => context);
  /** Plays the fight that has opened, and closes its result. `meanwhile` comes before that. */
  async function fightOut(meanwhile?: () => Promise<void>) {
    await game.settle();
    const record = fightData.fight!;
    fights().rpc('fightRO', 'startFight', [record.id]);
    await game.settle();
    await meanwhile?.();
    fights().playEnd(record);
    await game.settle();
    return record.getResultAction()!;
  }
  return { ...game, opened, fightOut };
}

/** A fight that has come to its end with that rank. */
function endFight(type: number, rank: number) {
  fightData.fight = new FightRecord();
  fightData.fight.setData({ id: 1, type, actionList: [{ op: FightOp.RESULT, fightId: 1, score: 1, rank }] });
  fights().fightEnd();
}

describe('a challenge', () => {
  it.each([false, true])('takes the better rank, and celebrates a new best one (line broken: %s)', async (breaks) => {
    const game = await enter();
    const jade = game.player.bag.count(JADE);
    arena().attack(ranked(24));
    const result = await game.fightOut(breaks ? game.reconnect : undefined);
    expect(result).toMatchObject({ oldRank: 25, rank: 24 });
    expect([arenaData.arenaRank, arenaData.bestRank, arenaData.cd.getValue()]).toEqual([24, 24, 9]);
    expect(game.opened('ArenaBestRankAwardCmd')).toEqual([result]);
    expect(game.player.bag.count(JADE)).toBe(jade + 10);
  });

  it('puts a newcomer on the ladder even when he loses, and so brings his first award', async () => {
    const game = await enter('new');
    expect([arenaData.isRanked, dots(FeatureId.ARENA_AWARDS)]).toEqual([false, 0]);
    arena().attack(ranked(60));
    await game.fightOut();
    expect([arenaData.isRanked, arenaData.arenaRank, dots(FeatureId.ARENA_AWARDS)]).toEqual([true, 61, 1]);
    expect(game.opened('ArenaBestRankAwardCmd')).toEqual([]);
  });

  it.each([
    ['對手忙碌', '對手正在戰鬥中，請稍後再試'],
    ['對手易位', '對手排名已變化，請重新選擇'],
  ])('costs nothing and blocks no other one after %s', async (name, text) => {
    const game = await enter();
    await game.press('trial', name);
    arena().attack(ranked(24));
    await game.settle();
    expect(game.shown('TipsView.showAlert')).toEqual([[text]]);
    expect([fightData.fight, arenaData.cd.getValue()]).toEqual([null, 10]);
    arena().getPlayerList();
    await game.settle();
    arena().attack(ranked(24));
    await game.settle();
    expect(fightData.fight?.type).toBe(3);
  });

  it('sweeps a weaker rank once for two taps', async () => {
    const game = await enter();
    const tokens = game.player.bag.count(TOKEN);
    for (let tap = 0; tap < 2; tap++) arena().fastAttack(ranked(26));
    await game.settle();
    expect([game.player.bag.count(TOKEN) - tokens, arenaData.cd.getValue()]).toEqual([20, 9]);
  });
});

describe('without challenges', () => {
  async function spent() {
    const game = await enter();
    await game.press('trial', '用盡競技次數');
    const answerDialog = async (count: number) => {
      const [, buy, cancel] = game.shown('CdBuyCountView.buy').at(-1)!;
      runCallback(count ? buy : cancel, count);
      await game.settle();
    };
    return { ...game, answerDialog };
  }

  it.each([3, 19])('the attack of type %i goes on after the purchase', async (type) => {
    const game = await spent();
    arena().attack(ranked(24), type);
    await game.answerDialog(2);
    await game.settle();
    expect([fightData.fight?.type, arenaData.cd.getValue(), arenaData.currentTarget]).toEqual([type, 2, null]);
  });

  it.each<[string, (game: Awaited<ReturnType<typeof spent>>) => unknown, number]>([
    ['cancelled', () => {}, 0],
    ['refused', ({ world }) => world.faults.aim('refuse', 'buyCount'), 1],
    ['too dear', ({ player }) => player.bag.take([{ id: JADE, num: player.bag.count(JADE) }]), 1],
  ])('a purchase that is %s drops the attack', async (_, harm, count) => {
    const game = await spent();
    game.world.step(() => harm(game));
    await game.settle();
    arena().fastAttack(ranked(26));
    expect(arenaData.currentTarget).not.toBeNull();
    await game.answerDialog(count);
    expect([arenaData.currentTarget, arenaData.cd.getValue()]).toEqual([null, 0]);
  });

  it('a purchase for nobody begins no attack, though one before it came to nothing', async () => {
    const game = await spent();
    arena().attack(ranked(24));
    arena().openBuyCountView();
    await game.answerDialog(2);
    await game.settle();
    expect([fightData.fight, arenaData.cd.getValue()]).toEqual([null, 2]);
  });

  it.each([
    [0, /貴賓8<\/rt>購買次數<#o>\+1<#n><br>.*特權卡/],
    [DateUtil.now() + 1e12, /貴賓8<\/rt>購買次數<#o>\+1<#n>$/],
  ])('at the limit it tells what would raise that (card until %i)', async (endTime, hint) => {
    const game = await spent();
    GameData.cardData.cardMap[2].endTime = endTime;
    arenaData.cd.setCd({ buyCount: 99, buyTime: DateUtil.now() });
    arena().attack(ranked(24));
    expect(game.shown('AlertVipPrivilegeView.alert')[0][1].content).toMatch(hint);
    expect(arenaData.currentTarget).toBeNull();
  });
});

it('keeps a dot on the arena that shows while a challenge or an award is left, and pays each award once', async () => {
  const game = await enter();
  await game.press('trial', '用盡競技次數');
  expect([dots(FeatureId.ARENA_AWARDS), dots(FeatureId.ARENA), dots(FeatureId.AREA_ARENA)]).toEqual([2, 1, 0]);
  const jade = game.player.bag.count(JADE);
  for (const id of [102, 102, 103]) arena().receiveArenaRankAward(id);
  await game.settle();
  // The other arena's awards wait behind a button of this one.
  expect([dots(FeatureId.ARENA_AWARDS), dots(FeatureId.ARENA), game.player.bag.count(JADE) - jade]).toEqual([
    0, 1, 250,
  ]);
  for (const { templateId } of areaArenaData.rankAwardList.filter(({ isDue }) => isDue)) {
    arena().receiveArenaRankAward(templateId);
  }
  await game.settle();
  expect([dots(FeatureId.AREA_ARENA_AWARDS), dots(FeatureId.ARENA)]).toEqual([0, 0]);
  await game.logInAnew();
  expect(arenaData.rankAwardList.filter((award) => award.isReceived()).length).toBe(3);
});

it('moves the dots to the arena between the servers as soon as that takes the place of the other', async () => {
  const game = await enter();
  expect([1005011, 10050101, 10050104].map(dots)).toEqual([2, 1, 0]);
  vi.spyOn(GameData.formationData, 'isAreaArenaFormationWarriorNumLimit').mockReturnValue(false);
  Facade.notify('WARRIOR_RECRUIT');
  await game.settle();
  expect([1005011, 10050101, 10050104].map(dots)).toEqual([2, 0, 1]);
});

it('blows the horn for each end at rank 1 of the arena, but across servers only for the rise to it', async () => {
  await enter();
  const horns: number[] = [];
  Facade.getService(HornService).setChatHornTemplateMsg = ({ hornTemplateId }) => void horns.push(hornTemplateId);
  areaArenaData.myRank = 4;
  for (const type of [3, 3, 19, 19]) endFight(type, 1);
  expect(horns).toEqual([13001, 13001, 13002]);
});

it('keeps the best rank across servers, and shows the end of a season after the next fight', async () => {
  const game = await enter();
  game.answer(21057, { rank: 30 });
  game.answer(21057, { rank: 80, arenaSeason: { count: 3, rank: 80 } });
  await game.settle();
  expect([areaArenaData.areaBestRank, dots(FeatureId.AREA_ARENA_AWARDS)]).toEqual([30, 3]);
  expect(game.notices.filter(([name]) => name === 'ARENA_SEASON').length).toBe(1);
  endFight(19, 80);
  expect(game.opened('AreaArenaSeasonCmd').length).toBe(1);
});

it('lets the player challenge somebody else at once when the server of the first is offline', async () => {
  const game = await enter();
  Facade.getService(AreaArenaService).getAreaArena();
  await game.press('trial', '跨服離線');
  const [first, second] = areaArenaData.playerList;
  arena().attack(first, 19);
  await game.settle();
  expect([game.shown('TipsView.showAlert'), fightData.fight]).toEqual([
    [['對手所在的伺服器暫時離線，請稍後再試']],
    null,
  ]);
  arena().attack(second, 19);
  await game.settle();
  expect(fightData.fight).toMatchObject({ type: 19, defenderTeam: { name: second.name, sid: second.sid } });
});

it('lets a hero move again at once in each of the three teams', async () => {
  const game = await enter();
  Facade.getService(AreaArenaService).getAreaArena();
  await game.settle();
  arena().attack(areaArenaData.playerList[0], 19);
  await game.settle();
  const { formationList } = fightData.fight!.attackerTeam!;
  for (const [index, team] of formationList.entries()) {
    const { templateId } = team.warriorList.at(-1)!;
    fights().changePosition(fightData.fight!, index, templateId, -1);
    await game.settle();
    expect(fights().isAsked('changePosition', templateId)).toBe(false);
  }
});

describe.each([
  ['the teams of a fight', 'changeFormationOrder'],
  ['the defence', 'changeAreaFormationOrder'],
])('the order of %s', (_, method) => {
  const isFight = method === 'changeFormationOrder';

  async function arrange() {
    const game = await enter();
    Facade.getService(AreaArenaService).getAreaArena();
    await game.settle();
    arena().attack(areaArenaData.playerList[0], 19);
    await game.settle();
    const fight = fightData.fight!;
    const order = (places: number[]) =>
      isFight
        ? fights().changeFormationOrder(fight, places)
        : Facade.getService(AreaArenaService).changeAreaFormationOrder(places);
    const leaders = ({ formationList = [] }: FightTeamRecord) =>
      formationList.map((one) => one.warriorList![0].templateId);
    const shown = () => leaders(isFight ? fight.attackerTeam! : areaArenaData.arenaFightTeam!);
    async function kept() {
      await game.settle();
      if (isFight) return leaders(currentFight(game.player)!.data.attackerTeam!);
      Facade.getService(AreaArenaService).getFormation();
      await game.settle();
      return shown();
    }
    return { game, order, shown, kept, teams: shown() };
  }

  it.each([undefined, 'loseAnswer', 'refuse'] as const)(
    'is the last that was saved, before the first answer (%s)',
    async (harm) => {
      const { game, order, shown, kept, teams } = await arrange();
      const [first, second, third] = teams;
      // What the server tells of this was true before the new orders.
      fights().changePosition(fightData.fight!, 0, fightData.fight!.attacker.warriorList.at(-1)!.templateId, -1);
      if (harm) game.world.faults.aim(harm, method);
      order([2, 1, 3]);
      order([1, 3, 2]);
      expect(shown()).toEqual([second, third, first]);
      await game.settle();
      expect([shown(), await kept()]).toEqual([
        [second, third, first],
        [second, third, first],
      ]);
    },
  );

  it('is as before when the server refuses', async () => {
    const { game, order, shown, kept, teams } = await arrange();
    game.world.faults.refuse('戰鬥已經開始', method);
    order([3, 1, 2]);
    await game.settle();
    expect([shown(), await kept()]).toEqual([teams, teams]);
  });
});

it('takes a change of the defence also when it is about another fight than the one that shows', async () => {
  const game = await enter();
  game.answer(21054, { fightId: 99, formationList: [{ fc: 100 }, { fc: 20 }, { fc: 3 }] });
  game.answer(21054, { fightId: 99, formation: { fc: 7 } });
  expect(areaArenaData.myFc).toBe(123);
  expect(game.notices.filter(([name]) => name === 'FIGHT_FORMATION_UPDATE')).toEqual([]);
});

it('lets an opponent be challenged again once nobody fights him', async () => {
  const game = await enter();
  const opponent = { id: 7, rank: 5, name: '顧晚照', sid: 1 };
  game.answer(21051, { myRank: 9, playerList: [{ ...opponent, attacklocked: true }] });
  game.answer(21055, opponent);
  expect(areaArenaData.playerList[0].attacklocked).toBe(false);
});
