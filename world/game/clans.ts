import type { ClanDonate } from '@/model/meta/clan/ClanDonate';
import type { ClanLotteryRecord } from '@/model/meta/clan/ClanLotteryData';
import { ClanPos } from '@/model/meta/clan/ClanPos';
import type { ClanRecord } from '@/model/meta/clan/ClanRecord';
import { HOUR } from '@/utils/spans';
import { needRow } from '../sheets';
import { shared } from './area';
import { CLAN_NAMES, FIRST_CLAN, residents } from './neighbours';
import type { World } from './World';

export interface Member {
  profileId: number;
  clanPos: number;
  contribution: number;
  /** What he has given in the week that began then. */
  weekContribution: number;
  week: number;
}

/** A clan as the server keeps it. Its rules stand in `features/clan/`. */
export interface Clan {
  id: number;
  name: string;
  badgeId: number;
  level: number;
  exp: number;
  vitality: number;
  horn: string;
  handJoin: boolean;
  applyFc: number;
  changeNameCount: number;
  members: Member[];
  applicants: number[];
  /** The newest first. */
  log: ClanRecord[];
  draws: ClanLotteryRecord[];
  /** The donations of the day that began then. */
  today: { start: number; level: number; score: number; donations: ClanDonate[] };
}

/** Rows of the sheet "clanRecord". */
export const Log = {
  FOUNDED: 1,
  JOINED: 2,
  LEFT: 3,
  KICKED: 4,
  APPOINTED: 5,
  HANDED_OVER: 6,
  IMPEACHED: 7,
  RENAMED: 8,
  GROWN: 9,
};

/** What sets the first clans apart: one wants more power than anybody has, one takes all at once, the last is full. */
const FIRST_CLANS: Partial<Clan>[] = [
  {
    level: 3,
    exp: 3200,
    vitality: 9420,
    horn: '今晚戌時盟戰，請各位於酉時三刻前佈好陣。\n新入盟者先領福利，再去後山餵守護獸。',
  },
  { level: 3, exp: 1500, applyFc: 9_990_000 },
  { level: 2, exp: 2000, handJoin: false },
  { level: 2, exp: 1700, applyFc: 10_000 },
  { level: 2, exp: 1200 },
  { level: 2, exp: 800 },
  { level: 2, exp: 300 },
  { level: 1, exp: 600 },
];
const FIRST_POSITIONS = [ClanPos.LEADER, ClanPos.ELITE, ClanPos.ELITE];

export const newClan = (id: number, name: string, badgeId: number): Clan => ({
  id,
  name,
  badgeId,
  level: 1,
  exp: 0,
  vitality: 0,
  horn: '',
  handJoin: true,
  applyFc: 0,
  changeNameCount: 1,
  members: [],
  applicants: [],
  log: [],
  draws: [],
  today: { start: 0, level: 0, score: 0, donations: [] },
});

function firstClan(world: World, name: string, i: number): Clan {
  const people = residents.filter(({ clanName }) => clanName === name);
  const members = people.map(({ profileId }, k) => ({
    profileId,
    clanPos: FIRST_POSITIONS[k] ?? ClanPos.MEMBER,
    contribution: 3600 - 410 * k,
    weekContribution: 420 - 60 * k,
    week: world.clock.weekStart(),
  }));
  const log = people.map((person, k) => ({
    templateId: k ? Log.JOINED : Log.FOUNDED,
    dataList: [person.name],
    createTime: world.clock.now() - (people.length - k) ** 3 * HOUR,
  }));
  const homeless = residents.filter(({ clanName }) => !clanName).map(({ profileId }) => profileId);
  return {
    ...newClan(FIRST_CLAN + i, name, i + 1),
    members,
    log: log.reverse(),
    applicants: i ? [] : homeless.slice(0, 2),
    ...FIRST_CLANS[i],
  };
}

export const clansOf = shared('clans', (world) => ({
  list: CLAN_NAMES.map((name, i) => firstClan(world, name, i)),
  nextId: FIRST_CLAN + CLAN_NAMES.length,
}));

/** The best first: by level, then by experience. */
export const rankedClans = (world: World): Clan[] =>
  clansOf(world).list.toSorted((a, b) => b.level - a.level || b.exp - a.exp);

export const clanById = (world: World, id: number) => clansOf(world).list.find((clan) => clan.id === id);

export const memberOf = (clan: Clan, id: number) => clan.members.find(({ profileId }) => profileId === id);

/** The clan in which somebody is, played or not. */
export const clanWith = (world: World, profileId: number) =>
  clansOf(world).list.find((clan) => memberOf(clan, profileId));

export const leaderOf = (clan: Clan): Member => clan.members.find(({ clanPos }) => clanPos === ClanPos.LEADER)!;

export const levelOf = (clan: Clan) => needRow('clan', clan.level);

/** Today's donations. The boxes are those of the level at which the clan has begun the day. */
export function todayOf(world: World, clan: Clan): Clan['today'] {
  const start = world.clock.dayStart();
  if (clan.today.start !== start) clan.today = { start, level: levelOf(clan).donateLevel!, score: 0, donations: [] };
  return clan.today;
}
