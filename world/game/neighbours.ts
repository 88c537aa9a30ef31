import { HOUR, MINUTE } from '@/utils/spans';
import { clanWith } from './clans';
import type { Player } from './Player';
import type { World } from './World';

/** What everybody can see of a player, whether somebody plays him or not. */
export interface Person {
  profileId: number;
  name: string;
  level: number;
  vip: number;
  fc: number;
  avatar: number;
  avatarBox: number;
  bodyAssets: number;
  clanName: string;
  online: boolean;
  /** 0 while he is online. */
  logoutTime: number;
}

const FIRST_ID = 900_001;
const FIRST_FIGURE = 110101;
const FIRST_FRAME = 1001;

export const CLAN_NAMES = ['聽潮閣', '青蘆渡', '長庚樓', '半山亭', '問劍台', '霜橋社', '白鷺洲', '小滿堂'];
/** Clans are numbered in that order. Who has played for long is in this one. */
export const FIRST_CLAN = 1;

const SURNAMES = ['沈', '陸', '顧', '白', '葉', '柳', '江', '秦', '溫', '燕'];
const NAMES = ['聽雨', '長歌', '歸舟', '扶搖', '晚照', '驚鴻'];
/** One name is as long as they get. */
const LONG_NAMES: Record<number, string> = { 6: '一蓑煙雨任平生的江湖過客' };
/** How long those of the first dozen who are offline had been away when the world began. */
const AWAY: Record<number, number> = { 2: 25 * HOUR, 5: 3 * HOUR, 9: 12 * MINUTE };
const DOZEN = 12;

/** The players that nobody plays; the first is the best. */
export const residents = Array.from({ length: 60 }, (_, i) => ({
  profileId: FIRST_ID + i,
  name: LONG_NAMES[i] ?? SURNAMES[i % 10] + NAMES[(i + Math.floor(i / 10)) % 6],
  // In pairs the weaker has the higher level, so that not every list has the same leader.
  level: 78 - (i % 2 ? i - 1 : i + 1),
  vip: Math.max(0, 9 - i),
  fc: Math.round(386_000 * 0.94 ** i),
  avatar: 0,
  avatarBox: i < DOZEN ? FIRST_FRAME + (i % 8) : 0,
  // The first figure is the player's own.
  bodyAssets: FIRST_FIGURE + 1 + ((i * 7) % 59),
  /** Where he begins. `personOf` tells where he is now. */
  clanName: i % 9 < CLAN_NAMES.length ? CLAN_NAMES[i % 9] : '',
}));

/** The dozen of them who have a life: they chat, follow and send crystals. */
export const neighbours = residents.slice(0, DOZEN);

/** Those of the dozen who are online. */
export const awakeNeighbours = neighbours.filter((_, i) => !AWAY[i]);

/** The role with that id, online or not; null for a resident and for an id that nobody has. */
export const playerOf = (world: World, profileId: number): Player | null =>
  world.roles.find(({ profile }) => profile.id === profileId) ?? null;

export function personOfPlayer({ world, profile, connection }: Player): Person {
  const { id, name, level, vip, fc, avatar, avatarBox } = profile;
  return {
    profileId: id,
    name,
    level,
    vip,
    fc,
    avatar,
    avatarBox,
    bodyAssets: FIRST_FIGURE,
    clanName: clanWith(world, id)?.name ?? '',
    online: !!connection,
    logoutTime: connection ? 0 : profile.logoutTime || profile.loginTime,
  };
}

/** Anybody by his id, played or not; null when nobody has it. */
export function personOf(world: World, profileId: number): Person | null {
  const i = profileId - FIRST_ID;
  if (!residents[i]) {
    const player = playerOf(world, profileId);
    return player && personOfPlayer(player);
  }
  const away = i < DOZEN ? AWAY[i] : (i % 3) * i * HOUR;
  const clanName = clanWith(world, profileId)?.name ?? '';
  return { ...residents[i], clanName, online: !away, logoutTime: away ? world.startTime - away : 0 };
}
