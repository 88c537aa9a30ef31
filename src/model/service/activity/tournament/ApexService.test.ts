import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { runCallback } from '@/engine';
import { UniversalWarrior } from '@/model/meta/fight/UniversalWarrior';
import { GameData } from '@/model/meta/GameData';
import { ApexWarrior, LEVEL, STAR, WEAPON } from '@/model/meta/tournament/ApexWarrior';
import { DAY } from '@/utils/spans';
import { holdAnswers } from '../../../../../test/holdAnswers';
import { teamOf } from '../../../../../world/features/tournament/apexTeams';
import { playGame } from '../../../../../world/playGame';
import { ItemService } from '../../common/item/ItemService';
import { ChatService } from '../../common/social/ChatService';
import { FightService } from '../../pve/fight/FightService';
import { AreaActivityService } from '../AreaActivityService';
import { ApexService } from './ApexService';
import { ApexTeamService } from './ApexTeamService';

const { apexData: data, chatData, featureData, fightData, itemData, profile, promptData } = GameData;
const apex = () => Facade.getService(ApexService);
const teams = () => Facade.getService(ApexTeamService);
const dots = (...ids: number[]) => ids.map((id) => featureData.getFeature(id).displayTipNum);
const prompted = () => [1, 2].flatMap((type) => promptData.getListByType(type).map(({ id }) => id));

/** `stage`: where the tournament stands. */
async function enter(stage = 1, account = 'player') {
  const services = [ItemService, FightService, AreaActivityService, ChatService, ApexService, ApexTeamService] as const;
  const game = await playGame(account, ...services);
  const begin = (next: number) => game.press('tournament', '賽事階段 (編號 階段)', `1014 ${next}`);
  if (stage > 1) await begin(stage);
  await game.settle();
  await game.settle();
  /** The commands that have opened a screen since the last look. */
  const opened = () => game.opened.splice(0).flatMap(([name]) => (name.startsWith('Apex') ? name : []));
  opened();
  const says = () => game.shown('TipsView.showAlert').map(([text]) => text);
  /** Lets the server's time pass. */
  const wait = async (ms: number) => {
    game.world.advance(ms);
    await game.settle();
  };
  return { ...game, begin, opened, says, wait, press: (name: string, value = '') => game.press('apexRO', name, value) };
}

it('asks a team, whose captain lets the player in, and tells why others do not', async () => {
  const game = await enter();
  expect([prompted().includes(2008), data.myTeam]).toEqual([true, null]);
  teams().getTeamList();
  await game.settle();
  expect([game.opened(), data.teamList.length]).toEqual([['ApexTeamListCmd'], 40]);
  const full = data.teamList.findLast((team) => team.isFull)!;
  const open = data.teamList.find((team) => !team.isFull && team.handJoin)!;
  for (const id of [111_111, full.teamId, open.teamId, open.teamId]) {
    teams().apexApplyTeam(id);
    await game.settle();
  }
  expect(game.says().slice(-4)).toEqual(['隊伍不存在', '申請的隊伍已滿', '申請成功', '已在申請列表中']);
  expect(data.applyTeamList).toEqual([open.teamId]);
  await game.wait(4000);
  expect([data.myTeam?.teamId, data.applyTeamList, data.teamList.includes(open)]).toEqual([open.teamId, [], false]);
  expect(prompted()).toContain(1016);
  teams().exitTeam();
  await game.settle();
  expect(data.myTeam).toBeNull();
});

it('may be asked again by whom the captain has refused', async () => {
  const game = await enter();
  const mate = await game.world.client('mate');
  teams().apexCreateTeam('霽月', 1);
  await game.settle();
  await mate.call('apexRO', 'apexApplyTeam', data.myTeam!.teamId);
  teams().refuseApply(game.world.player('mate', '1').profile.id);
  await game.settle();
  await mate.settle();
  expect(mate.last(21501)).toMatchObject({ applyList: [] });
});

it('tells a captain that his applicant has found another team', async () => {
  const game = await enter();
  const mate = await game.world.client('mate');
  teams().apexCreateTeam('霽月', 1);
  await game.settle();
  await mate.call('apexRO', 'apexApplyTeam', data.myTeam!.teamId);
  await mate.call('apexRO', 'apexCreateTeam', '風荷', 1);
  teams().approveApply(game.world.player('mate', '1').profile.id);
  await game.settle();
  expect([game.says().at(-1), data.myTeam!.applyNum]).toEqual(['對方已加入其他隊伍', 0]);
});

it('founds a team, answers applications, and takes part once it is whole', async () => {
  const game = await enter();
  teams().apexCreateTeam('霽月', 1);
  teams().apexCreateTeam('霽月', 1);
  await game.settle();
  const team = data.myTeam!;
  expect([team.name, team.isLed, team.memberList.length]).toEqual(['霽月', true, 1]);
  // Nothing, from a server that has nothing to tell, leaves no hole in the list.
  game.answer(21506, null);
  for (const id of ['900053', '900053', '900054', '900030']) await game.press('有人申請入隊 (編號)', id);
  expect([team.applyNum, prompted().includes(1018), dots(FeatureId.APEX)]).toEqual([3, true, [3]]);
  teams().getApexApplyList();
  await game.settle();
  game.answer(105, 1);
  await game.settle();
  expect(prompted(), 'after a look, and other weather').not.toContain(1018);
  teams().approveApply(900_053);
  teams().refuseApply(900_054);
  teams().approveApply(900_030);
  await game.settle();
  expect([team.memberList.length, team.applyNum, game.says().at(-1)]).toEqual([2, 0, '對方已加入其他隊伍']);
  expect([prompted().includes(1018), dots(FeatureId.APEX)]).toEqual([false, [0]]);
  teams().updateHandJoin();
  teams().changeFcLimit(3);
  teams().inviteFriend(900_001);
  await game.settle();
  expect([team.handJoin, team.getFcLimitTemp()?.fc]).toEqual([false, 100_000]);
  await game.wait(4000);
  expect([team.isFull, apex().canApply]).toEqual([true, true]);
  teams().applyApex();
  await game.settle();
  expect([data.apexApply, apex().canApply, data.myTeam === team]).toEqual([true, false, true]);
  teams().apexAppoint(900_001);
  await game.settle();
  expect(team.isLed).toBe(false);
});

it('answers a captain who agrees once more, since he has not heard that the applicant is in', async () => {
  const game = await enter();
  teams().apexCreateTeam('霽月', 1);
  await game.settle();
  await game.press('有人申請入隊 (編號)', '900053');
  const team = data.myTeam!;
  const { applyList, memberList } = team;
  teams().approveApply(900_053);
  await game.settle();
  team.change({ applyList, memberList });
  teams().approveApply(900_053);
  await game.settle();
  expect([teams().isAsked('approveApply', 900_053), team.applyNum, team.memberList.length]).toEqual([false, 0, 2]);
});

it('keeps one invitation of each inviter, the newest first, and asks for the captaincy at most once in ten seconds', async () => {
  const game = await enter();
  teams().getTeamList();
  await game.settle();
  const [first, second] = data.teamList.filter((team) => !team.isFull);
  for (const { teamId } of [first, second, first]) {
    await game.wait(1000);
    await game.press('有人邀請入隊 (隊伍編號)', String(teamId));
  }
  expect(data.inviteList.map(({ teamId }) => teamId)).toEqual([first.teamId, second.teamId]);
  teams().dropInvite(first.teamId);
  game.world.faults.aim('refuse', 'apexjoinTeamByInvite');
  teams().joinTeamByInvite(second.teamId);
  await game.settle();
  expect(data.inviteList).toHaveLength(1);
  teams().joinTeamByInvite(second.teamId);
  await game.settle();
  expect([data.inviteList, data.myTeam?.teamId]).toEqual([[], second.teamId]);
  teams().apexAccuse();
  await game.settle();
  await game.wait(3200);
  teams().apexAccuse();
  expect(game.says().slice(-2)).toEqual(['申請成功', '申請過於頻繁，請7秒後再試']);
  expect(data.myTeam?.isLed).toBe(true);
});

it('tells who was put out, and whose team is gone, until he has read it', async () => {
  const game = await enter();
  teams().apexCreateTeam('霽月', 1);
  await game.settle();
  await game.press('三才隊伍滿員');
  await game.press('被移出三才隊伍');
  expect([data.myTeam, prompted().includes(1015)]).toEqual([null, true]);
  await game.logInAnew();
  await game.settle();
  const prompt = promptData.getListByType(1).find(({ id }) => id === 1015)!;
  runCallback(prompt.callBack);
  await game.settle();
  expect(game.shown('AlertView.confirm').at(-1)![0].content).toContain('移除出');
  await game.logInAnew();
  await game.settle();
  expect(profile.activityData.apexPromptList).toEqual([]);
});

it('lets the team alone hear its chat, and those without one the other', async () => {
  const game = await enter();
  await game.press('有人招募隊友 (文字)', '還缺一人');
  expect(chatData.getMsgList(7).map(({ content }) => content)).toEqual(['還缺一人']);
  teams().apexCreateTeam('霽月', 1);
  await game.settle();
  await game.press('三才隊伍滿員');
  await game.press('三才隊友發言 (文字)', '走');
  await game.press('有人招募隊友 (文字)', '還缺一人');
  expect([chatData.getMsgList(7), chatData.getTipNum(6)]).toEqual([[], 1]);
  chatData.currentChannelTab = 6;
  Facade.getService(ChatService).sendMsg('來了');
  await game.settle();
  expect(chatData.getMsgList(6).map(({ content }) => content)).toEqual(['走', '來了']);
});

it('shares the partners of the team, of whom each member arms only his own', async () => {
  const game = await enter(4);
  expect([data.apexApply, data.recruitedList.length, data.getOwnWarriorList().length]).toEqual([true, 7, 3]);
  const raised: boolean[] = [];
  Facade.addNotify('APEX_WARRIOR_UP_CHAIN_REFRESH', game, ({ data: isActivated }) => raised.push(isActivated));
  const own = data.getWarrior(230)!;
  const theirs = data.getWarrior(212)!;
  expect([own.awakensNext, own.getForm().awakenStage, apex().upgrade(WEAPON, theirs)]).toEqual([true, 0, false]);
  expect(apex().upgrade(STAR, own)).toBe(true);
  await game.settle();
  expect([own.getStar(), own.getForm().awakenStage, own.getForm().awakenSkillList[0].level]).toEqual([10, 1, 1]);
  apex().upgrade(LEVEL, theirs);
  apex().upgrade(WEAPON, own);
  await game.settle();
  expect([theirs.level, own.weaponStar, raised.length]).toEqual([20, 3, 3]);
  await game.press('三才隊友招募夥伴');
  expect([data.recruitedList.length, data.getOwnWarriorList().length, raised.length]).toEqual([8, 3, 3]);
  expect(own.hasFlag(ApexWarrior.FLAG_OF[WEAPON])).toBe(true);
});

it('lends a hero under an id of the tournament alone', () => {
  const { terms } = data;
  const sheets = { ...terms.sheets, partner: () => ({ warriorId: 230, cardNum: 1 }) };
  const partner = new ApexWarrior(7, Object.create(data, { terms: { value: { ...terms, sheets } } }));
  const hero = data.getWarrior(230)!;
  expect([partner.templateId, partner.template, partner.formId]).toEqual([7, hero.template, hero.formId]);
  expect(UniversalWarrior.of(partner, 4)).toMatchObject({
    templateId: 7,
    formId: hero.formId,
    name: hero.getFormTemplate().name,
  });
});

it('shows each of two players at once what the other does for their team', async () => {
  const game = await enter();
  const mate = await game.world.client('mate');
  const mateId = game.world.player('mate', '1').profile.id;
  teams().apexCreateTeam('霽月', 1);
  await game.settle();
  await mate.call('apexRO', 'apexApplyTeam', data.myTeam!.teamId);
  await game.settle();
  teams().approveApply(mateId);
  await game.settle();
  await game.press('三才隊伍滿員');
  teams().applyApex();
  await game.settle();
  await game.wait(2 * DAY);
  await mate.call('apexRO', 'receiveInitAward', 0);
  await mate.call('apexRO', 'recruit', 212);
  await game.settle();
  const partner = data.getWarrior(212)!;
  expect([data.recruitedList, partner.profileId]).toEqual([[partner], mateId]);
  apex().receiveInitAward(0);
  await game.settle();
  apex().upgrade(LEVEL, partner);
  apex().changeFormation({ 212: 4 });
  await game.settle();
  await mate.settle();
  expect([mate.last(21522), mate.last(21527)]).toMatchObject([{ templateId: 212, level: partner.level }, [{ pos: 4 }]]);
  // What a mate has made dearer meanwhile takes nothing until the player has read it.
  const meetMate = async (request: () => Promise<unknown>, ask: () => void) => {
    const release = holdAnswers();
    await request();
    ask();
    await game.settle();
    release();
    expect(game.says().at(-1)).toBe('價格已變動，請再次確認');
  };
  const [{ level }, stones] = [partner, itemData.getItemNum(32700003)];
  await meetMate(
    () => mate.call('apexRO', 'upgradeLevel', 212),
    () => apex().upgrade(LEVEL, partner),
  );
  expect([partner.level - level, itemData.getItemNum(32700003)]).toEqual([10, stones]);
  await mate.call('chatRO', 'chatMsg', { channel: 35, content: '走', type: 1 });
  await game.settle();
  expect(chatData.getMsgList(6).map(({ fromId, content }) => [fromId, content])).toEqual([[mateId, '走']]);
  // The next inspire costs more for either of them.
  teamOf(game.player)!.score = 1_000_000;
  await game.begin(5);
  apex().openBattle();
  apex().getInspireList();
  await game.settle();
  const inspire = data.offlineInspireList.at(-1)!;
  await mate.call('apexRO', 'offlineInspire', inspire.battleType, 1);
  await game.settle();
  expect([inspire.inspireCount, game.says().includes('鼓舞成功')]).toEqual([1, false]);
  const jade = game.player.bag.count(JADE);
  await meetMate(
    () => mate.call('apexRO', 'offlineInspire', inspire.battleType, 1),
    () => apex().offlineInspire(inspire, 1),
  );
  expect([inspire.inspireCount, game.says().includes('鼓舞成功'), game.player.bag.count(JADE)]).toEqual([
    2,
    false,
    jade,
  ]);
  apex().offlineInspire(inspire, 1);
  await game.settle();
  expect([inspire.inspireCount, game.says().at(-1)]).toEqual([3, '鼓舞成功']);
  // A server that hasn't learned to compare prices gets none.
  game.world.faults.older = true;
  await game.reconnect();
  apex().offlineInspire(data.offlineInspireList.at(-2)!, 1);
  await game.settle();
  expect([game.says().at(-1), game.calls.at(-1)]).toEqual(['鼓舞成功', ['apexRO', 'offlineInspire', 4, 1]]);
});

it('fights for the score of the team, and is paid on the next day', async () => {
  const game = await enter(4);
  apex().openBattle();
  await game.settle();
  expect([game.opened(), data.myInfo.score, data.maxScore, dots(FeatureId.APEX_TIER_AWARDS, 3102005)]).toEqual([
    ['ApexBattleCmd'],
    230,
    250,
    [3, 1],
  ]);
  apex().getPreTarget();
  await game.settle();
  apex().initPreFight();
  await game.settle();
  const record = fightData.fight!;
  expect([record.type, record.attacker.warriorList.length]).toEqual([42, 5]);
  const stones = itemData.getItemNum(32700003);
  apex().rpc('fightRO', 'startFight', [record.id]);
  await game.settle();
  apex().getService(FightService).playEnd(record);
  await game.settle();
  const [{ score }] = data.preRecordList;
  expect([data.myInfo.score, itemData.getItemNum(32700003)]).toEqual([230 + score, stones]);
  expect(profile.getCd(CounterId.APEX).getValue()).toBe(9);
  const today = data.dayRecordList.at(-1)!;
  expect(apex().getOpenDays()).not.toContainEqual(today);
  await game.wait(DAY);
  expect(apex().getOpenDays()).toContainEqual(today);
  apex().receiveDayPreAward();
  await game.settle();
  expect([apex().getOpenDays(), itemData.getItemNum(32700003) > stones, dots(3102005)]).toEqual([[], true, [0]]);
  const seen: number[][] = [];
  data.onUpdate(seen, () => seen.push(data.apexPreAwardIds));
  apex().receivePreAward(2);
  await game.settle();
  expect([seen.at(-1), dots(FeatureId.APEX_TIER_AWARDS)]).toEqual([[1, 2], [2]]);
});

it('knows from the news of the preliminaries, and of the finals, that the player takes part', async () => {
  const game = await enter(4);
  const { teamId, name, leaderId, limitFcId, handJoin, memberList } = data.myTeam!;
  const team = { teamId, name, leaderId, limitFcId, handJoin, memberList };
  const days = { dayRecordList: [], awardTimeList: [], apexPreAwardIds: [] };
  const tree = { type: 1, round: 0, inFinals: true, nextTime: 0, nodes: [] };
  const tell = [
    () =>
      game.player.push(21530, { ...days, rank: 1, score: 9, team, recordList: [], warriorVOList: [], openView: false }),
    () => game.player.push(21540, { ...tree, team }),
  ];
  for (const push of tell) {
    game.player.push(21501, { apexApply: false });
    push();
    await game.settle();
    expect(data.apexApply).toBe(true);
  }
});

it('offers a new team its first goods once, and forgets everything with the run', async () => {
  const game = await enter();
  const matesOfTheBest = async () => {
    apex().getWorshipData();
    await game.settle();
    return data.top3List.map(({ mates }) => mates?.length);
  };
  expect(await matesOfTheBest()).toEqual([2, 2, 2]);
  teams().apexCreateTeam('霽月', 1);
  await game.settle();
  await game.press('三才隊伍滿員');
  teams().applyApex();
  await game.settle();
  await game.wait(2 * DAY);
  apex().openBattle();
  await game.settle();
  const [offer] = game.shown('AlertView.alert').at(-1)!;
  expect([offer.content, offer.closeAnyWhere]).toEqual(['初賽已開啟，快領取初始資源吧！', false]);
  runCallback(offer.yesHandler);
  await game.settle();
  expect([itemData.getItemNum(32700002), dots(3102002)[0] > 0]).toEqual([12, true]);
  await game.wait(17 * DAY);
  expect([data.myTeam, data.recruitedList.length, itemData.getItemNum(32700002)]).toEqual([null, 0, 0]);
  // The teams of the next run have the numbers of those who are worshipped, but aren't whole yet.
  await game.wait(2 * DAY);
  expect(await matesOfTheBest()).toEqual([2, 2, 2]);
});

it('leads the best teams into the finals', async () => {
  const game = await enter(5);
  apex().openBattle();
  await game.settle();
  const { championRankList: finalists, myTeam } = data;
  expect([game.opened(), finalists.length, finalists.some(({ id }) => id === myTeam?.teamId)]).toEqual([
    ['ApexBattleCmd'],
    32,
    true,
  ]);
  expect(apex().getOpenDays().length).toBe(2);
  expect(data.finalsGroupList.some((group) => group.node)).toBe(true);
});

it('takes nobody without a team for the missing opponent of another', () => {
  data.myTeam = null;
  const nodes = [0, 5, 0].map((winnerId, i) => ({ index: i + 1, status: Number(!i), winnerId }));
  data.finalsTree.setData({ type: 5, round: 5, inFinals: false, nextTime: 0, nodes });
  expect([data.ownMatch, data.finalsTree.root?.holds(data.ownId)]).toEqual([0, false]);
});

it('pays each member for the rounds that his team has won in the finals', async () => {
  const game = await enter(6);
  await game.wait(20 * 60_000);
  apex().openBattle();
  await game.settle();
  const [offer] = game.shown('AlertView.alert').at(-1)!;
  expect(offer.content).toBe('你已晉級至16強，額外獲得以下獎勵');
  const seals = itemData.getItemNum(10100056);
  for (let taps = 0; taps < 2; taps++) {
    runCallback(offer.yesHandler);
    await game.settle();
  }
  expect(itemData.getItemNum(10100056)).toBe(seals + 100);
});
