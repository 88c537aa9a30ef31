import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

/** Whom a head or a figure shows, and whose profile a tap on it asks for. */
export interface Portrayed {
  profileId: number;
  bodyAssets: number;
  avatar?: number;
  avatarBox?: number;
}

/** A text, or combat power. */
export type Score = string | { power: number };

/** A place in a rank, as podium and rows show it. */
export interface Ranked {
  place: number;
  /** Empty while nobody holds the place. */
  name: string;
  player?: Portrayed;
  /** A clan's badge, or any picture, in place of a player. */
  badge?: number;
  picture?: string;
  /** Under the name in a row: the level, the clan, its leader. */
  line?: string;
  score?: Score;
  isOwn?: boolean;
}

export const NOBODY = '虛位以待';
export const UNRANKED = '未上榜';

/** Describes an entry as the server's rank lists have them. One without a player is an empty place. */
export function rankedPlayer(entry: Portrayed & { rank: number; name: string }, score?: Score, line?: string): Ranked {
  const { rank: place, name, profileId = 0 } = entry;
  if (profileId <= 0) return { place, name: '' };
  return { place, name, player: entry, score, line, isOwn: profileId === GameData.profile.id };
}

/** What stands for whoever is no player. */
export const pictureOf = ({ badge, picture }: Ranked): string =>
  picture ?? (badge === undefined ? '' : AssetsUtil.getClanBadgeUrl(badge));

export const writeScore = (score: Score = ''): string =>
  typeof score === 'string' ? score : `戰力 ${GameResource.getLongNumber(score.power)}`;

/** The kit's medal for the first three places. */
export const medalOf = (place: number) => (['medal1', 'medal2', 'medal3'] as const)[place - 1] ?? null;
