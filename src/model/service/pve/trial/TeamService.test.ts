import { expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { TeamPointTemplate } from '@/conf/trial/TeamPointTemplate';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { Team } from '@/model/meta/trial/Team';
import { allTeams } from '../../../../../world/features/trial/pointTeams';
import { playGameIn } from '../../../../../world/playGame';
import { AreaActivityService } from '../../activity/AreaActivityService';
import { CdService } from '../../common/profile/CdService';
import { QuestsService } from '../../common/quests/QuestsService';
import { ChatService } from '../../common/social/ChatService';
import { FightService } from '../fight/FightService';
import { PveService } from '../pve/PveService';
import { TeamService } from './TeamService';
import { findPlace } from './teamPlaces';

const [ME, MATE, TEAM_CHAT] = [1, 2, 28];
const { teamPointData: data, profile, chatData, fightData, warriorData } = GameData;
const teams = () => Facade.getService(TeamService);

async function enter() {
  const services = [
    AreaActivityService,
    CdService,
    ChatService,
    FightService,
    PveService,
    QuestsService,
    TeamService,
  ] as const;
  const game = await playGameIn({ terse: true }, 'player', ...services);
  await game.settle();
  const says = () => game.shown('TipsView.showAlert').map(([text]) => text);
  const press = (name: string, value = '', where = 'teamRO') => game.press(where, name, value);
  return { ...game, says, press };
}

type Placed = [owner: number, templateId: number, pos: number];
const own: Placed = [ME, 101, 1];
const mates: Placed = [MATE, 101, 0];

it.each<[string, Placed[], templateId: number, position: number, number | string]>([
  ['a newcomer to the top of the first free column', [[MATE, 101, 3]], 102, 0, 1],
  ['a second hero into the own column', [own], 102, 0, 4],
  ['nobody to another column than the own', [own], 102, 2, '自己的夥伴必須在同一列'],
  ['nobody into a column that a mate has', [mates], 102, 3, '不能與其他隊員的夥伴在同一列'],
  ['nobody in place of a mate', [mates], 101, 0, '不能替換其他隊友的夥伴'],
  [
    'a hero in place of an own one',
    [
      [ME, 101, 0],
      [ME, 103, 3],
    ],
    102,
    0,
    0,
  ],
  ['no third hero', [own, [ME, 103, 4]], 102, 7, '每個隊員最多上陣兩個夥伴'],
  ['who stands not to another column', [own], 101, 0, '不能改變夥伴所在豎列'],
  ['who stands off the field', [own], 101, -1, -1],
])('places %s', (_, placed, templateId, position, expected) => {
  const team = new Team();
  team.setWarriorList(placed.map(([profileId, hero, pos]) => ({ profileId, templateId: hero, pos })));
  const place = findPlace(team, ME, templateId, position);
  expect('pos' in place ? place.pos : place.refusal[0]).toBe(expected);
});

it('lets two players fight together, talk among themselves, and win for each of them', async () => {
  const game = await enter();
  const mate = await game.world.client('mate');
  const mateId = game.world.player('mate', '1').profile.id;
  const [major] = warriorData.getRecruitedList().filter((hero) => hero.isMajor());
  teams().createTeam(2);
  await game.settle();
  teams().inviteFriend(mateId, 2);
  await game.settle();
  const { teamId, templateId } = mate.last(14021);
  await mate.call('teamRO', 'joinTeam', teamId, templateId);
  teams().changePosition(major, 0);
  await game.settle();
  // Both bring their protagonist.
  await mate.call('teamRO', 'changePosition', major.templateId, 1);
  await game.settle();
  expect(data.team!.warriorList.map(({ profileId, pos }) => [profileId, pos])).toEqual([
    [profile.id, 0],
    [mateId, 1],
  ]);
  expect(new Set(data.team!.warriorList.map(({ id }) => id)).size).toBe(2);

  await mate.call('chatRO', 'chatMsg', { channel: TEAM_CHAT, content: '走', type: 1 });
  await game.settle();
  expect(chatData.getMsgList(5).map(({ fromId }) => fromId)).toContain(mateId);

  teams().initTeamFight(2);
  expect(game.says()).toContain('新加入隊友未準備');
  await mate.call('teamRO', 'ready', true);
  await game.settle();
  teams().initTeamFight(2);
  await game.settle();
  await mate.settle();
  const fight = fightData.fight!;
  expect([mate.last(1108).id, fight.defender.playerId]).toEqual([fight.id, 2]);
  const left = 3 - Number(fight.isWin());
  expect([profile.getCd(CounterId.TEAM_POINT).getValue(), mate.last(14028)]).toMatchObject([
    left,
    { attackCdCount: left },
  ]);
  expect(data.team!.playerList.every(({ ready }) => !ready)).toBe(true);
});

it('fights as soon as a resident who leads finds the player ready, and may do so again at once', async () => {
  const game = await enter();
  const [major] = warriorData.getRecruitedList().filter((hero) => hero.isMajor());
  teams().getTeamList(1);
  await game.settle();
  const open = data.teamList.find(({ playerNum }) => playerNum === 1)!;
  teams().joinTeamById(open.id, 1);
  await game.settle();
  teams().ready();
  expect([data.team!.isLed, game.says().at(-1)]).toEqual([false, '你還未上陣夥伴']);
  // He needn't wait until his hero stands there.
  teams().changePosition(major, 1);
  for (const _ of [1, 2]) {
    teams().ready();
    await game.settle();
    game.world.advance(4000);
    await game.settle();
    const fight = fightData.fight!;
    expect([fight.type, data.team!.self!.ready]).toEqual([21, false]);
    Facade.getService(FightService).playEnd(fight);
    await game.settle();
    expect(fightData.fight).toBeNull();
  }
});

it.each([undefined, 'loseAnswer', 'refuse'] as const)(
  'puts the columns as the leader has saved them last, before the first answer (%s)',
  async (harm) => {
    const game = await enter();
    const [major, ...others] = warriorData.getRecruitedList().sort((a, b) => Number(b.isMajor()) - Number(a.isMajor()));
    teams().createTeam(2);
    await game.settle();
    teams().changePosition(major, 0);
    await game.settle();
    if (harm) game.world.faults.aim(harm, 'changeColPos');
    // What the server tells of this was true before the new columns.
    teams().changePosition(others[0], 3);
    teams().changeColPos([2, 1, 3]);
    teams().changeColPos([1, 3, 2]);
    const cells = () => data.team!.warriorList.map(({ pos }) => pos);
    expect(cells()).toEqual([2]);
    await game.settle();
    await game.settle();
    const kept = allTeams(game.world)
      .find(({ id }) => id === data.team!.id)!
      .placed.map(({ pos }) => pos);
    expect([cells(), kept]).toEqual([
      [2, 5],
      [2, 5],
    ]);
  },
);

it('leaves once more before it joins another team, when the server has refused to let the player go', async () => {
  const game = await enter();
  teams().createTeam(1);
  await game.settle();
  game.world.faults.refuse('隊伍正在戰鬥中', 'exitTeam');
  teams().exitTeam();
  await game.settle();
  expect(data.team).toBeNull();
  teams().createTeam(2);
  await game.settle();
  expect(data.team?.teamTemplateId).toBe(2);
});

it('leaves the team that it has not heard of before it founds another', async () => {
  const game = await enter();
  game.world.faults.aim('loseAnswer', 'createTeam');
  for (const point of [1, 2, 2]) {
    teams().createTeam(point);
    await game.settle();
    if (!data.team) game.answer(1099, { object: 'teamRO', method: 'createTeam', text: '' });
  }
  expect(data.team?.teamTemplateId).toBe(2);
});

it('may invite a friend again whom a full team has had no room for', async () => {
  const game = await enter();
  teams().createTeam(2);
  await game.settle();
  teams().inviteDalao();
  await game.settle();
  game.world.advance(5000);
  await game.settle();
  expect(data.team!.playerNum).toBe(Team.MOST);
  teams().inviteFriend(900002, 2);
  await game.settle();
  expect([game.says().at(-1), teams().isAsked('inviteFriend', 900002)]).toEqual(['隊伍人數已滿', false]);
});

it('has a red dot for the fights that are left only while the realm is open, and as soon as the player may enter', async () => {
  const game = await enter();
  const { featureData } = GameData;
  const feature = featureData.getFeature(FeatureId.TEAM_TRIAL);
  const { displayTipNum: before } = feature;
  feature.setTipNum(0);
  featureData.openFeatureList();
  await game.settle();
  const { displayTipNum: opened } = feature;
  await game.press('結束活動 (編號)', 'a1003', 'activity');
  expect([before, opened, feature.displayTipNum]).toEqual([1, 1, 0]);
});

it('lists the teams of the chosen level in all open caves', async () => {
  const game = await enter();
  const guard = GameConfig.getTeamPointTemplate(1)!.getPvePointTemplate();
  vi.spyOn(GameConfig, 'getPvePointTemplate').mockReturnValue(guard);
  Object.assign(data, { currentGroup: TeamPointTemplate.TEAM_ALL_POINT, currentPoint: 1 });
  teams().getCurrentTeamList();
  await game.settle();
  const open = new Set([1, 2]);
  expect(new Set(data.teamList.map((team) => team.getTemplate()!.group))).toEqual(open);
  const listed = data.getPointListByGroup(TeamPointTemplate.TEAM_ALL_POINT);
  expect(new Set(listed.map((point) => point.getTemplate().group))).toEqual(open);
});

it('keeps the newest invitation of each player first', async () => {
  const game = await enter();
  const seen: string[][] = [];
  data.on('INVITE_LIST_UPDATE', null, () => seen.push(data.inviteList.map(({ inviterName }) => inviterName)));
  const invite = (inviterName: string, inviteTime: number) =>
    game.world.player('player', '1').push(14021, { teamId: 1, templateId: 1, inviterName, inviteTime });
  for (const [name, time] of [
    ['甲', 1],
    ['乙', 2],
    ['甲', 3],
  ] as const)
    invite(name, time);
  await game.settle();
  expect(seen.at(-1)).toEqual(['甲', '乙']);
});
