import { describe, expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { MatchRecords } from '@/model/meta/tournament/FinalsRecords';
import { DAY, MINUTE } from '@/utils/spans';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { playGame } from '../../../../../world/playGame';
import { ChatService } from '../../common/social/ChatService';
import { FightService } from '../../pve/fight/FightService';
import { AreaActivityService } from '../AreaActivityService';
import { BattleService } from './BattleService';

const { battleData: data, featureData, fightData, profile, promptData } = GameData;
const battle = () => Facade.getService(BattleService);
const dots = () => featureData.getFeature(FeatureId.AREA_BATTLE).displayTipNum;
const prompted = () => promptData.getListByType(2).some(({ id }) => id === 2001);

async function enter(stage = 0, account = 'player') {
  const services = [FightService, AreaActivityService, BattleService, ChatService];
  const game = await playGame(account, ...services);
  const goTo = (next: number) => game.press('tournament', '賽事階段 (編號 階段)', `1001 ${next}`);
  if (stage) await goTo(stage);
  battle().openBattle();
  await game.settle();
  /** The commands that have opened a screen since the last look. */
  const opened = () => game.opened.splice(0).flatMap(([name]) => (name.startsWith('AreaBattle') ? name : []));
  const pass = async (ms: number) => {
    game.world.advance(ms);
    await game.settle();
  };
  async function fightOut(meanwhile?: () => Promise<void>) {
    await game.settle();
    const record = fightData.fight!;
    await meanwhile?.();
    battle().rpc('fightRO', 'startFight', [record.id]);
    await game.settle();
    battle().getService(FightService).playEnd(record);
    await game.settle();
  }
  return { ...game, goTo, opened, pass, fightOut, jade: () => game.player.bag.count(JADE) };
}

describe('in the preliminaries', () => {
  it('a challenge brings points by the quality of who was beaten, a better place and other opponents', async () => {
    const game = await enter();
    expect([data.myBattlePreRank, data.myBattlePreScore, game.opened()]).toEqual([26, 640, ['AreaBattleCmd']]);
    const weakest = data.challengeMemberList[2];
    expect([weakest.colorScore, data.getScoreNameColor(weakest.colorScore)]).toEqual([415, 4]);
    battle().challenge(weakest.profileId);
    await game.fightOut();
    expect(data.battleRecordList[0]).toMatchObject({ result: 1, type: 8, score: 60, targetName: weakest.name });
    expect([data.myBattlePreRank < 26, data.myBattlePreScore]).toEqual([true, 700]);
    expect(data.challengeMemberList).not.toContainEqual(weakest);
    expect(data.scoreMemberList.map(({ rank }) => rank)).toEqual(data.scoreMemberList.map((_, i) => i + 1));
  });

  it('a fight that ends after them changes nothing', async () => {
    const game = await enter();
    battle().challenge(data.challengeMemberList[2].profileId);
    await game.fightOut(() => game.goTo(3));
    expect([data.myBattlePreScore, profile.getCd(CounterId.AREA_BATTLE).getValue()]).toEqual([640, 10]);
  });

  it('a challenge goes on once the player has bought some, and two taps buy once', async () => {
    const game = await enter();
    await game.press('tournament', '用盡品劍次數');
    battle().buyAttackCount(profile.getCd(CounterId.AREA_BATTLE), data.challengeMemberList[2].profileId);
    const [, buy] = game.shown('CdBuyCountView.buy').at(-1)!;
    const jade = game.jade();
    for (let tap = 0; tap < 2; tap++) runCallback(buy, 2);
    await game.settle();
    await game.settle();
    expect([jade - game.jade(), profile.getCd(CounterId.AREA_BATTLE).getValue(), fightData.fight?.type]).toEqual([
      60, 2, 15,
    ]);
  });

  it('the first other opponents of a day are free, further ones cost jade', async () => {
    const game = await enter();
    const costs = [];
    for (let i = 0; i < 2; i++) {
      const [jade, before] = [game.jade(), data.challengeMemberList];
      for (let tap = 0; tap < 2; tap++) battle().refreshChallengeList();
      await game.settle();
      expect(data.challengeMemberList).not.toEqual(before);
      costs.push(jade - game.jade());
    }
    expect(costs).toEqual([0, 10]);
  });

  it('the dot counts awards, challenges and the worship, and goes with each of them', async () => {
    const game = await enter();
    expect([dots(), data.redAwardTip]).toEqual([3, true]);
    for (const id of [3, 4, 5, 5]) battle().receivePreAward(id);
    await game.settle();
    expect([dots(), data.redAwardTip, data.battleAwardPre]).toEqual([2, false, [1, 2, 3, 4, 5]]);
    await game.press('tournament', '用盡品劍次數');
    battle().worship(data.top3List[1].id);
    await game.settle();
    expect([dots(), data.top3List.map(({ worshipCount }) => worshipCount)]).toEqual([0, [860, 541, 410]]);
  });

  it('who is overtaken is asked once whether he wants to go there, unless he wants no more of it today', async () => {
    const game = await enter();
    game.opened();
    const questions = () => game.shown('AlertView.confirm');
    await game.press('tournament', '被人挑戰');
    expect([data.myBattlePreRank > 26, data.battleRecordList[0].type, questions().length]).toEqual([true, 4, 1]);
    runCallback(questions()[0][0].yesHandler, true);
    await game.settle();
    expect(game.opened()).toEqual(['AreaBattleCmd']);
    await game.press('tournament', '被人挑戰');
    expect(questions()).toHaveLength(1);
  });
});

describe('in the finals', () => {
  it('the 32 are fixed, and meet round by round until one is left', async () => {
    const game = await enter(3);
    const finalists = data.championRankList.map(({ id }) => id);
    expect([finalists.length, finalists.includes(profile.id), data.finalsTree.type]).toEqual([32, true, 1]);
    expect(data.getShowGroup().node!.holds(profile.id)).toBe(true);
    game.opened();
    await game.pass(DAY);
    const left = () => finalists.filter((id) => !losers().includes(id)).length;
    const losers = () => {
      const nodes = Array.from({ length: 31 }, (_, i) => data.finalsTree.search(i + 1)!);
      return nodes.flatMap(({ left, right, winnerId }) =>
        [left!.winnerId, right!.winnerId].filter((id) => winnerId && id !== winnerId),
      );
    };
    const course = [];
    for (let round = 0; round < 6; round++) {
      course.push([battle().stage, data.finalsTree.type, left()]);
      await game.pass(20 * MINUTE);
    }
    expect(course).toEqual([
      [4, 1, 32],
      [4, 2, 16],
      [4, 3, 8],
      [5, 4, 4],
      [5, 5, 2],
      [6, 6, 1],
    ]);
    // The news of the matches never open the hub.
    expect(game.opened()).toEqual([]);
  });

  it('a game that is over shows while its match goes on', async () => {
    const game = await enter(4);
    await game.pass(5 * MINUTE);
    const { data: match, isFought } = data.finalsTree.search(16)!;
    expect([match!.wins!.reduce((sum, wins) => sum + wins), isFought]).toEqual([1, true]);
  });

  it('the player inspires his side for a round, and gets back what was for rounds that he never reached', async () => {
    const game = await enter(3);
    battle().getInspireList();
    await game.settle();
    const [first, , , , last] = data.offlineInspireList;
    const before = game.jade();
    for (const [inspire, count] of [
      [first, 1],
      [last, 2],
      [last, 2],
    ] as const) {
      battle().offlineInspire(inspire, count);
      await game.settle();
    }
    expect([first.inspireCount, last.inspireCount, before - game.jade()]).toEqual([1, 2, 20 + 20 + 40]);
    await game.goTo(4);
    await game.pass(20 * MINUTE);
    battle().offlineInspire(first, 1);
    expect(game.shown('TipsView.showAlert').at(-1)![0]).toBe('32強賽已結束');
    await game.goTo(6);
    const letters = lettersOf(game.player).filter(({ title }) => title.startsWith('品劍大會'));
    expect(letters.map(({ title, attachment }) => [title, attachment!.find(({ id }) => id === JADE)?.num])).toEqual(
      expect.arrayContaining([
        ['品劍大會決賽獎勵', 60],
        ['品劍大會鼓舞退還', 60],
      ]),
    );
  });

  it('a game can be seen again as it was fought, until another run', async () => {
    const game = await enter(4);
    await game.pass(20 * MINUTE);
    battle().getMyFinals(1);
    await game.settle();
    const [match] = data.myMatches;
    expect([match.type, match.isDecided, match.games.map(({ round }) => round)]).toEqual([1, true, [1, 2]]);
    const [{ round, isLeftWinner, fightRecordId }] = match.games;
    battle().loadGame(match, round, fightRecordId);
    await game.settle();
    const record = fightData.fight!;
    const own = record.attacker.playerId === profile.id;
    expect([record.type, record.replay, record.gameTitle]).toEqual([16, true, '32強賽 第1局']);
    expect(record.getResultAction()!.score > 0 === own).toBe(isLeftWinner);
    battle().getService(FightService).fightEnd();
    await game.pass(30 * DAY);
    battle().loadGame(match, round, fightRecordId);
    await game.settle();
    expect(game.shown('TipsView.showAlert').at(-1)![0]).toBe('戰報已失效');
  });

  it('a finalist sees each phase of his match, each game, and in the end who goes on', async () => {
    const game = await enter(4);
    battle().watchFinals(data.ownMatch);
    await game.settle();
    const round = data.finalsRound!;
    const { left, right } = round;
    expect([left.data.id, round.data.status, round.isOpen(left), round.isHidden(right)]).toEqual([
      profile.id,
      1,
      true,
      true,
    ]);
    battle().onlineInspire();
    await game.settle();
    expect(round.inspireCount).toBe(1);
    await game.pass(130_000);
    expect([round.data.status, round.isOpen(left), round.isHidden(right)]).toEqual([2, false, true]);
    await game.pass(115_000);
    battle().onlineInspire();
    expect([round.data.status, game.shown('TipsView.showAlert').at(-1)![0]]).toEqual([4, '雙方陣型鎖定後不可鼓舞']);
    const winner = () => data.finalsTree.search(round.data.index)!.winnerId;
    for (let played = 1; !winner(); played++) {
      await game.pass(220_000);
      expect(fightData.fight).toMatchObject({ type: 16, replay: true, live: true, gameTitle: `32強賽 第${played}局` });
      battle().getService(FightService).fightEnd();
      await game.settle();
    }
    expect([left.data.id, right.data.id]).toContain(winner());
  });

  it('a match opens for who has chosen it, and ends with the bracket when the server has no more to tell of it', async () => {
    const game = await enter(4);
    battle().watchFinals(data.ownMatch);
    await game.settle();
    const { index, openView: _, ...record } = data.finalsRound!.data;
    const other = data.finalsTree.find((node) => node.isFought && node.index !== index);
    battle().watchFinals(other);
    game.answer(21032, { ...record, index: other });
    expect(data.finalsRound!.data.index).toBe(other);
    game.answer(21022, [{ index: other, status: 2, winnerId: record.left.id }]);
    game.answer(21032, null);
    expect(data.finalsRound!.isDecided).toBe(true);
  });

  it('both sides arrange their line-ups at once before the last game that a match can have', async () => {
    const game = await enter(4);
    await game.pass(475_000);
    battle().watchFinals(data.finalsTree.find((node) => node.isFought));
    await game.settle();
    const round = data.finalsRound!;
    expect([round.data.round, round.data.status, round.isOpen(round.left), round.isOpen(round.right)]).toEqual([
      ...[3, 3, true, true],
    ]);
  });

  it('a player who has not heard of a round is back in the match when it ends', async () => {
    const game = await enter(4);
    battle().watchFinals(data.ownMatch);
    await game.settle();
    const round = data.finalsRound!;
    round.data.round = 0;
    game.answer(21020, 1);
    await game.settle();
    expect(round.data.round).toBe(1);
  });

  it('whoever is sure to win goes on from match to match', async () => {
    const game = await enter(3);
    await game.press('battleRO', '品劍大會決賽必勝');
    await game.goTo(6);
    expect(data.finalsTree.root?.winnerId).toBe(profile.id);
  });

  it('who looks on sees how a side changes its line-up, and keeps it in the next phase', async () => {
    const game = await enter(4);
    battle().watchFinals(data.finalsTree.find((node) => node.isFought && node.index !== data.ownMatch));
    await game.settle();
    const { left, right } = data.finalsRound!;
    const [first, ...others] = right.data.formation.warriorList!;
    game.player.push(21031, { ...right.data.formation, id: right.data.id, warriorList: others });
    game.player.push(21021, 4);
    await game.settle();
    expect(right.data.formation.warriorList).not.toContainEqual(first);
    expect(left.data.formation.warriorList).toHaveLength(others.length + 1);
  });

  it('a finalist may have nobody against him', async () => {
    const game = await enter(4);
    battle().watchFinals(data.ownMatch);
    await game.settle();
    game.player.push(21032, { ...data.finalsRound!.data, index: 99, right: null });
    await game.settle();
    const { left, right } = data.finalsRound!;
    expect([left.isEmpty, right.isEmpty, right.formation.warriorList]).toEqual([false, true, []]);
  });

  it('who has lost is in no longer, though nobody tells him', async () => {
    const game = await enter(4);
    const { data: match, left, right } = data.finalsTree.search(data.ownMatch)!;
    const other = [left, right].find((side) => side?.winnerId !== profile.id)!;
    expect(data.inFinals).toBe(true);
    game.player.push(21022, [{ ...match!, status: 2, winnerId: other.winnerId }]);
    await game.settle();
    expect(data.inFinals).toBe(false);
  });

  it('a match of which no game is fought yet stands at nil', () => {
    expect(MatchRecords.ofNode({ type: 1, leftName: '霽月', rightName: '踏雪無痕' }).score).toEqual([0, 0]);
  });

  it('who has not fought has no matches', async () => {
    const game = await enter(4);
    await game.pass(20 * MINUTE);
    battle().getMyFinals(1);
    await game.settle();
    expect(data.myMatches).toHaveLength(1);
    game.player.push(21025, null);
    await game.settle();
    expect(data.myMatches).toEqual([]);
  });

  it('a spectator cheers once for one side, and is thanked by letter', async () => {
    const game = await enter(4);
    const other = data.finalsTree.find((node) => node.isFought && node.index !== data.ownMatch);
    battle().watchFinals(other);
    await game.settle();
    const { left, data: record } = data.finalsRound!;
    const before = left.data.totalSupportNum;
    const [free] = GameConfig.getSheetList('supportType', 'id');
    battle().support(left.data.id, free);
    await game.settle();
    battle().support(left.data.id, free);
    await game.settle();
    expect([left.data.totalSupportNum - before, record.supportPlayerId]).toEqual([1, left.data.id]);
    battle().leaveFinals();
    await game.pass(20 * MINUTE);
    expect(fightData.fight).toBeNull();
    expect(lettersOf(game.player).filter(({ title }) => title === '品劍大會助威獎勵')).toHaveLength(1);
  });

  it('the player guesses once, and learns by letter what it has brought', async () => {
    const game = await enter(3);
    const jade = game.jade();
    const [free, paid] = [
      { id: 1, consumeItem: [] },
      { id: 2, consumeItem: [] },
    ];
    for (let tap = 0; tap < 2; tap++) battle().champion(data.championRankList[0].id, paid);
    await game.settle();
    battle().champion(data.championRankList[1].id, free);
    await game.settle();
    expect([data.battleChampinId, jade - game.jade()]).toEqual([data.championRankList[0].id, 100]);
    await game.goTo(6);
    const letters = lettersOf(game.player).filter(({ title }) => title === '品劍大會冠軍競猜');
    expect(letters.map(({ attachment }) => attachment.length)).toEqual([2]);
  });
});

it('opens the hub, between two runs what waits for the next, and nothing without the link between the servers', async () => {
  const game = await enter();
  await game.press('activity', '結束活動 (編號)', 'a1001');
  game.opened();
  battle().openBattle();
  GameData.globalInfo.areaOnline = false;
  battle().openBattle();
  expect(game.opened()).toEqual(['AreaBattlePreCmd']);
});

it('a new run has nothing of the last one', async () => {
  const game = await enter(3);
  battle().champion(data.championRankList[0].id, { id: 1, consumeItem: [] });
  await game.settle();
  await game.goTo(2);
  const { finalsTree, battleChampinId, championRankList, battleRecordList } = data;
  expect([finalsTree.root, battleChampinId, championRankList]).toEqual([null, 0, []]);
  expect([battleRecordList, battle().stage, prompted()]).toEqual([[], 2, true]);
  await game.goTo(3);
  expect(prompted()).toBe(false);
});
