/** The battles between clans: who is drawn against whom, what is won, and how it ends. */

import type { ClanBattleInfoRecord, ClanBattleMemberInfo } from '@/model/meta/clan/ClanBattleInfo';
import type { ClanBattleLastRecordInfo } from '@/model/meta/clan/ClanBattleLastRecordInfo';
import type { ClanBattleRecord } from '@/model/meta/clan/ClanBattleRecord';
import type { ClanBattleSideRecord } from '@/model/meta/clan/ClanBattleSide';
import type { ClanBattleRank } from '@/model/meta/clan/ClanRank';
import type { Fields } from '@/model/meta/Updater';
import { HOUR } from '@/utils/spans';
import { between, random } from '../../art/draw';
import { area, shared } from '../../game/area';
import { type Clan, clansOf, clanWith, leaderOf } from '../../game/clans';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { needRow, rowsOf } from '../../sheets';
import { areaActivity } from '../activity/blocks';
import { timesOf } from '../activity/calendar';
import { RUNNING, stageBegins } from '../activity/schedule';
import { OWN_NUMBERS } from '../fight/fights';
import { sendLetter } from '../mail/letters';
import { whoIs } from './records';
import { type Defender, defenderOf, OWN, pointId, portraitOf, type Rival, rivals, type Side, THEIRS } from './rivals';
import { CLAN_EXP, gainExp } from './welfare';

export const clanBattle = areaActivity(1006);
const [FIGHTING, SEASON_END] = [2, 3];
export const BATTLE_FIGHT = 36;
const CAPITAL = 1;
const SERVER = 's1.';
const ALL_STARS = 3;
/** Score of a victory, beside that of the stars. */
const VICTORY = 20;
/** From here on residents lend their names to leaders from elsewhere. */
const STRANGER = 20;

type FightLine = Required<Fields<ClanBattleRecord>> & { attackId: number };

/** One clan's battle. Its stars lie on the points of both sides. */
interface Battle {
  rival: number;
  stars: Record<Side, Record<number, number>>;
  /** When each side has won its last star. */
  lastStar: Record<Side, number>;
  horn: string;
  records: FightLine[];
  wins: Record<number, { full: number; assist: number }>;
}

const season = shared('clanBattle', ({ clock }) => ({
  /** Who has joined his clan after that fights in the next battle. */
  beganAt: clock.now(),
  round: 1,
  battles: {} as Record<number, Battle>,
  late: [] as number[],
  scores: {} as Record<number, number>,
}));

/** `lost`: when the player has last lost a fight; `mode`: how he attacks now. */
export const fighterOf = area('clanBattle', () => ({
  lost: 0,
  mode: 0,
  unseen: null as Fields<ClanBattleLastRecordInfo> | null,
}));

/** What was fought before anybody looks: one of the other clan's cities has fallen, and another one nearly. */
const FIRST_WINS: [side: Side, templateId: number, star: number][] = [
  ...[36_021, 36_022, 36_023, 36_024].map((id, i): [Side, number, number] => [THEIRS, id, i % 2 ? 2 : 3]),
  [THEIRS, 36_031, 3],
  [THEIRS, 36_032, 2],
  ...[36_041, 36_042, 36_044].map((id): [Side, number, number] => [OWN, id, 3]),
  [OWN, 36_021, 2],
];
/** The first of them was fought too long ago to be seen again. */
const firstFight = (i: number) => BATTLE_FIGHT * OWN_NUMBERS + i;
export const isExpired = (id: number) => id === firstFight(0);

export const rivalOf = ({ rival }: Battle): Rival => rivals[rival];

const memberIds = ({ members }: Clan) => members.map(({ profileId }) => profileId);

/** Who defends a point, of the clan or of the other one. */
export const defender = (world: World, clan: Clan, battle: Battle, side: Side, templateId: number): Defender =>
  defenderOf(world, memberIds(clan), rivalOf(battle), side, templateId);

function firstBattle(world: World, clan: Clan, round: number): Battle {
  const battle: Battle = {
    rival: (clan.id + round) % rivals.length,
    stars: { [OWN]: {}, [THEIRS]: {} },
    lastStar: { [OWN]: 0, [THEIRS]: 0 },
    horn: '',
    records: [],
    wins: {},
  };
  const fighters = memberIds(clan).filter((id) => residents.some(({ profileId }) => profileId === id));
  if (!fighters.length) return battle;
  const now = world.clock.now();
  const points = rowsOf('clanBattlePoint');
  for (const [i, [side, templateId, star]] of FIRST_WINS.entries()) {
    const time = now - (FIRST_WINS.length - i) * 0.4 * HOUR;
    const attacker = whoIs(world, fighters[i % fighters.length]);
    const theirs = defender(world, clan, battle, THEIRS, points[i].id);
    const from = side === THEIRS ? attacker : theirs;
    win(battle, side, templateId, star, time);
    if (side === THEIRS) countWin(battle, attacker.profileId, star);
    note(world, clan, battle, { id: firstFight(i), side, templateId, star, time }, from);
  }
  const [side, templateId] = FIRST_WINS[0];
  const time = now - 0.2 * HOUR;
  note(world, clan, battle, { id: firstFight(90), side, templateId, star: 0, time }, whoIs(world, fighters[0]));
  return battle;
}

/** The clan's battle while it is on. */
export function battleOf(world: World, clan: Clan): Battle | null {
  if (!clanBattle.isOn(world) || clanBattle.run(world).stage !== FIGHTING) return null;
  const { battles, round } = season(world);
  battles[clan.id] ??= firstBattle(world, clan, round);
  return battles[clan.id];
}

/** What the clan fights, or has fought last; null for one that has missed it. */
export function lastBattleOf(world: World, clan: Clan): Battle | null {
  const { battles, late } = season(world);
  return late.includes(clan.id) ? null : (battleOf(world, clan) ?? battles[clan.id] ?? null);
}

export const isLate = ({ world, profile }: Player, clan: Clan) =>
  season(world).late.includes(clan.id) || profile.clanJoinTime > season(world).beganAt;

export function markLate(world: World, clan: Clan) {
  season(world).late.push(clan.id);
}

export function note(
  world: World,
  clan: Clan,
  battle: Battle,
  { side, ...fight }: { id: number; side: Side; templateId: number; star: number; time: number },
  attacker: Defender,
) {
  const defended = defender(world, clan, battle, side, fight.templateId);
  const [own, other] = [clan.id, rivalOf(battle).id];
  battle.records.unshift({
    ...fight,
    attackId: attacker.profileId,
    attackName: attacker.name,
    attackLevel: attacker.level,
    attackFc: attacker.fc,
    attackAvatar: portraitOf(attacker),
    attackClan: side === THEIRS ? own : other,
    defendName: defended.name,
    defendLevel: defended.level,
    defendFc: defended.fc,
    defendAvatar: portraitOf(defended),
    defendClan: side === THEIRS ? other : own,
  });
}

/** Stars are won on a point of `side` by the other one. */
export function win(battle: Battle, side: Side, templateId: number, star: number, time: number) {
  battle.stars[side][templateId] = (battle.stars[side][templateId] ?? 0) + star;
  if (star) battle.lastStar[side] = time;
}

/** `star`: what the attack was worth, whether the point still had so many or not. */
export function countWin(battle: Battle, profileId: number, star: number) {
  const wins = (battle.wins[profileId] ??= { full: 0, assist: 0 });
  if (star >= ALL_STARS) wins.full++;
  else wins.assist++;
}

/** Ends it as the operator wishes: with so many fallen points on each side. */
export function setStars(battle: Battle, theirs: number, own: number) {
  const points = rowsOf('clanBattlePoint').map(({ id }) => id);
  const fallen = (count: number) => Object.fromEntries(points.slice(0, count).map((id) => [id, ALL_STARS]));
  battle.stars = { [THEIRS]: fallen(theirs), [OWN]: fallen(own) };
  battle.lastStar = { [THEIRS]: 0, [OWN]: 0 };
}

/** Fights as clients get them: without anybody's id. */
export const fightRecords = (fights: readonly FightLine[]): Fields<ClanBattleRecord>[] =>
  fights.map(({ attackId: _, ...record }) => record);

/** A fight of any clan, by its number. */
export const fightLine = (world: World, id: number): FightLine | undefined =>
  Object.values(season(world).battles)
    .flatMap(({ records }) => records)
    .find((line) => line.id === id);

const starsOn = (battle: Battle, side: Side) => Object.values(battle.stars[side]).reduce((sum, star) => sum + star, 0);

const pointsIn = (city: number) => rowsOf('clanBattlePoint').filter(({ cityId }) => cityId === city);

/** The first city opens once the main point of another one has fallen. */
export const isCityOpen = ({ stars }: Battle, side: Side, city: number) =>
  city !== CAPITAL ||
  rowsOf('clanBattlePoint').some(({ id, cityId, mainPoint }) => cityId !== city && mainPoint && stars[side][id]);

/** A main point opens once all that shield it have lost a star. */
export function isPointOpen(battle: Battle, side: Side, templateId: number): boolean {
  const { cityId = 0, mainPoint } = needRow('clanBattlePoint', templateId);
  if (!isCityOpen(battle, side, cityId)) return false;
  const shields = pointsIn(cityId).filter(({ id }) => id !== templateId && pointId(side, id));
  return !mainPoint || shields.every(({ id }) => battle.stars[side][id]);
}

function sideRecord(battle: Battle, side: Side, clanId: number): Pick<ClanBattleSideRecord, 'clanId' | 'cityList'> {
  const cities = [...new Set(rowsOf('clanBattlePoint').map(({ cityId = 0 }) => cityId))];
  const cityList = cities.map((templateId) => {
    const pointList = pointsIn(templateId).map(({ id }) => {
      return { templateId: id, id: pointId(side, id), star: battle.stars[side][id] ?? 0 };
    });
    const star = pointList.reduce((sum, point) => sum + point.star, 0);
    return { templateId, star, isOpen: isCityOpen(battle, side, templateId), pointList };
  });
  return { clanId, cityList };
}

export function battleRecord(world: World, clan: Clan, battle: Battle): ClanBattleInfoRecord {
  const leader = whoIs(world, leaderOf(clan).profileId);
  const rival = rivalOf(battle);
  const chief = defender(world, clan, battle, THEIRS, 36_015);
  const { launchTime, stageTime } = clanBattle.run(world);
  const { stages = [] } = timesOf(clanBattle);
  return {
    myClan: {
      ...sideRecord(battle, OWN, clan.id),
      clanName: clan.name,
      clanLevel: clan.level,
      badgeId: clan.badgeId,
      leaderProfileId: leader.profileId,
      chiefName: SERVER + leader.name,
      chiefAvatar: portraitOf(leader),
      chiefLevel: leader.level,
    },
    targetClan: {
      ...sideRecord(battle, THEIRS, rival.id),
      clanName: rival.name,
      clanLevel: rival.level,
      badgeId: rival.badgeId,
      leaderProfileId: chief.profileId,
      chiefName: chief.name,
      chiefAvatar: portraitOf(chief),
      chiefLevel: chief.level,
    },
    horn: battle.horn,
    endTime: endOfStage(stages, launchTime, stageTime),
  };
}

function endOfStage(stages: readonly [number, number][], launchTime: number, stageTime: number): number {
  let time = launchTime;
  for (const [, ms] of stages) {
    time += ms;
    if (time > stageTime) break;
  }
  return time;
}

/** When the next battle begins. */
export function nextBattle(world: World): number {
  const { status, launchTime, nextOpenTime } = clanBattle.run(world);
  const times = timesOf(clanBattle);
  let time = launchTime;
  for (const [stage, ms] of status === RUNNING ? (times.stages ?? []) : []) {
    if (stage === FIGHTING && time > world.clock.now()) return time;
    time += ms;
  }
  return nextOpenTime && nextOpenTime + stageBegins(times, FIGHTING);
}

export const memberResults = (world: World, { members }: Clan, wins: Battle['wins'] = {}): ClanBattleMemberInfo[] =>
  members.map(({ profileId }) => {
    const member = whoIs(world, profileId);
    const { name, level, fc } = member;
    const { full = 0, assist = 0 } = wins[profileId] ?? {};
    return {
      memberId: profileId,
      memberName: name,
      memberLevel: level,
      memberFc: fc,
      memberAvatar: portraitOf(member),
      winCount: full,
      assistCount: assist,
    };
  });

export function battleRanks(world: World): ClanBattleRank[] {
  const { scores } = season(world);
  const seeded = (id: number) => Math.round(between(random(`clanBattle${id}`), 40, 260)) + (scores[id] ?? 0);
  const own = clansOf(world).list.map((clan) => ({
    clanId: clan.id,
    clanName: SERVER + clan.name,
    clanLevel: clan.level,
    badgeId: clan.badgeId,
    chiefName: whoIs(world, leaderOf(clan).profileId).name,
    battleScore: seeded(clan.id),
  }));
  const others = rivals.map(({ id, name, level, badgeId, server }, i) => ({
    clanId: id,
    clanName: name,
    clanLevel: level,
    badgeId,
    chiefName: server + residents[STRANGER + i].name,
    battleScore: seeded(id),
  }));
  return [...own, ...others].sort((a, b) => b.battleScore - a.battleScore).map((clan, i) => ({ ...clan, rank: i + 1 }));
}

export const battleRankOf = (world: World, { id }: Clan) =>
  battleRanks(world).find(({ clanId }) => clanId === id)?.rank ?? 0;

const tierOf = (place: number) =>
  rowsOf('clanBattleRank').find(
    ({ floorRank = 0, ceilRank = 0 }) => place >= floorRank && (ceilRank < 0 || place <= ceilRank),
  );

const playedMembers = (world: World, clan: Clan) =>
  world.everybody.filter(({ profile }) => clanWith(world, profile.id) === clan);

/** Gives members their letters, and the clan its experience. */
function pay(world: World, clan: Clan, members: Player[], kind: 'award' | 'season') {
  const rank = battleRankOf(world, clan);
  const tier = tierOf(rank);
  const [title, what] = kind === 'award' ? ['仙盟戰獎勵', '本場仙盟戰'] : ['仙盟戰賽季獎勵', '本賽季仙盟戰'];
  const content = `${what}後，仙盟名列第${rank}名。\n這是各位盟友應得的獎勵，請查收附件。`;
  for (const player of members) sendLetter(player, { title, content, attachment: tier?.[`${kind}Items`] ?? [] });
  const exp = tier?.[`${kind}Exp`]?.find(({ id }) => id === CLAN_EXP)?.num ?? 0;
  if (exp) gainExp(world, clan, exp);
}

/** All scores are counted before anybody is told his clan's place. */
function settle(world: World) {
  const { battles, scores, round, late } = season(world);
  const outcomes = clansOf(world)
    .list.filter(({ id }) => !late.includes(id))
    .map((clan) => {
      const battle = (battles[clan.id] ??= firstBattle(world, clan, round));
      const [myClanStar, targetClanStar] = [starsOn(battle, THEIRS), starsOn(battle, OWN)];
      const isFirst = battle.lastStar[THEIRS] <= battle.lastStar[OWN];
      const hasWon = myClanStar > targetClanStar || (myClanStar === targetClanStar && isFirst);
      scores[clan.id] = (scores[clan.id] ?? 0) + myClanStar + (hasWon ? VICTORY : 0);
      return { clan, wins: battle.wins, myClanStar, targetClanStar, isFirst };
    });
  for (const { clan, wins, ...outcome } of outcomes) {
    const members = playedMembers(world, clan).filter((player) => !isLate(player, clan));
    const rank = battleRankOf(world, clan);
    for (const player of members) {
      const { full = 0, assist = 0 } = wins[player.profile.id] ?? {};
      fighterOf(player).unseen = { ...outcome, rank, selfWinCount: full, selfAssistCount: assist };
    }
    pay(world, clan, members, 'award');
  }
}

function begin(world: World) {
  const state = season(world);
  Object.assign(state, { beganAt: world.clock.now(), round: state.round + 1, battles: {}, late: [] });
}

clanBattle.on({
  stage(world, before) {
    const { stage } = clanBattle.run(world);
    if (before === FIGHTING) settle(world);
    if (stage === FIGHTING) begin(world);
    if (stage !== SEASON_END) return;
    for (const clan of clansOf(world).list) pay(world, clan, playedMembers(world, clan), 'season');
  },
  stop(world, { stage }) {
    if (stage === FIGHTING) settle(world);
  },
  start(world) {
    if (clanBattle.run(world).stage === FIGHTING) begin(world);
  },
});
