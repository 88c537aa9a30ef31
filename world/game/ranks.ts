import { row, rowsOf } from '../sheets';
import type { Player } from './Player';

const LEVEL = 1;
const INN = 2;
const POWER = 3;
const CLANS = 4;
const RESONANCE = 51;

interface Ranked {
  profileId: number;
  rank: number;
  name: string;
  score: number;
  level: number;
  avatar: number;
  avatarBox: number;
  bodyAssets: number;
}

const SURNAMES = ['沈', '陸', '顧', '白', '葉', '柳', '江', '秦', '溫', '燕'];
const NAMES = ['聽雨', '長歌', '歸舟', '扶搖', '晚照', '驚鴻'];
/** Names that are hard to show. */
const ODD_NAMES: Record<number, string> = { 4: '<b>無名</b>#r客', 6: '一蓑煙雨任平生的江湖過客' };

/** Players of this server that nobody plays; the first is the best. */
const others = Array.from({ length: 60 }, (_, i) => ({
  profileId: 900_001 + i,
  name: ODD_NAMES[i] ?? SURNAMES[i % 10] + NAMES[(i + Math.floor(i / 10)) % 6],
  level: 78 - i,
  fc: Math.round(386_000 * 0.94 ** i),
  avatar: 0,
  avatarBox: 0,
  bodyAssets: 110101 + ((i * 7) % 60),
}));

/** How many of them a list holds, and what counts in it. */
const lists: Record<number, { size: number; score(one: { level: number; fc: number }): number; own: boolean }> = {
  [LEVEL]: { size: 60, score: ({ level }) => level, own: true },
  [POWER]: { size: 60, score: ({ fc }) => fc, own: true },
  [INN]: { size: 2, score: ({ level }) => Math.ceil(level / 10), own: false },
  [RESONANCE]: { size: 12, score: ({ level }) => level * 20, own: false },
};

/** The list of a rank type, the player among the others. */
export function rankList({ profile }: Player, type: number): Ranked[] {
  const list = lists[type];
  if (!list) return [];
  const { id, name, level, fc, avatar, avatarBox } = profile;
  const own = { profileId: id, name, level, fc, avatar, avatarBox, bodyAssets: 110101 };
  const all = [...others.slice(0, list.size), ...(list.own && name ? [own] : [])];
  return all
    .map(({ fc, ...one }) => ({ ...one, score: list.score({ level: one.level, fc }) }))
    .sort((a, b) => b.score - a.score)
    .map((one, i) => ({ ...one, rank: i + 1 }));
}

const CLAN_NAMES = ['聽潮閣', '青蘆渡', '長庚樓', '半山亭', '問劍台', '霜橋社', '白鷺洲', '小滿堂'];

/** The clans that nobody plays in, the best first. */
export const clanRanks = CLAN_NAMES.map((name, i) => ({
  id: 8001 + i,
  rank: i + 1,
  name,
  level: 12 - i,
  badgeId: i + 1,
  leaderName: others[i].name,
}));

/** Who leads each list that has anybody in it. */
export function firstPlaces(player: Player) {
  const [{ name, level }] = clanRanks;
  const players = rowsOf('rank').flatMap(({ id = 0 }) =>
    rankList(player, id)
      .slice(0, 1)
      .map((first) => ({ ...first, type: id })),
  );
  return [...players, { ...others[0], type: CLANS, name, level, score: level }];
}

export const isReached = (player: Player, goal: number): boolean => {
  const { rankId, score } = row('rankGoal', goal)!;
  return (rankList(player, rankId!)[0]?.score ?? 0) >= score!;
};
