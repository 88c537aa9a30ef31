/** Clans of other servers: whom a battle is fought against, and who stand in its ranks. */
import type { ClanBattlePointRecord } from '@/model/meta/clan/ClanBattlePoint';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { residents } from '../../game/neighbours';
import type { World } from '../../game/World';
import { needRow, rowsOf } from '../../sheets';
import { defendersOf } from '../trial/ladder';
import { whoIs } from './records';

const FIRST_RIVAL = 9001;
const NAMES = ['滄浪盟', '千雪樓', '赤霄閣', '無憂谷', '攬月台', '寒江社', '青冥宗', '落梅軒', '驚鴻塢', '鑄劍堂'];
/** Nobody defends it, on either side. */
const EMPTY_POINT = 36_033;
const [FIRST_PORTRAIT, PORTRAITS] = [31910001, 8];
/** The strongest of them defends the last main point. */
const STRONGEST = 8;

export const rivals = NAMES.map((name, i) => {
  const server = `s${i + 2}.`;
  return { id: FIRST_RIVAL + i, name: server + name, server, level: 3 + (i % 3), badgeId: 1 + ((i * 5) % 12) };
});
export type Rival = (typeof rivals)[number];

/** Each point has a number of its own on each side. */
export const [OWN, THEIRS] = [1, 2];
export type Side = typeof OWN | typeof THEIRS;
const SIDE = 100_000;
export const pointId = (side: Side, templateId: number) => (templateId === EMPTY_POINT ? 0 : side * SIDE + templateId);
export const pointOf = (id: number): [side: number, templateId: number] => [Math.floor(id / SIDE), id % SIDE];

/** The outer points are the easier ones, and the first city has the best. */
function rankOfPoint(templateId: number): number {
  const { cityId = 1, mainPoint } = needRow('clanBattlePoint', templateId);
  return STRONGEST + (mainPoint ? 0 : 12) + 6 * (cityId - 1) + (templateId % 10);
}

/** Residents have chosen no portrait, and a list of the same face would tell nobody apart. */
export const portraitOf = ({ avatar, profileId }: Pick<Defender, 'avatar' | 'profileId'>) =>
  avatar || FIRST_PORTRAIT + (profileId % PORTRAITS);

export interface Defender {
  profileId: number;
  name: string;
  level: number;
  fc: number;
  avatar: number;
  bodyAssets: number;
}

/** A member defends several points when there are more of those. */
export function defenderOf(
  world: World,
  members: readonly number[],
  rival: Rival,
  side: Side,
  templateId: number,
): Defender {
  const places = rowsOf('clanBattlePoint').map(({ id }) => id);
  const own = members[places.indexOf(templateId) % members.length];
  const theirs = residents[rankOfPoint(templateId) % residents.length].profileId;
  const { profileId, name, level, fc, avatar, bodyAssets } = whoIs(world, side === OWN ? own : theirs);
  return { profileId, name: side === OWN ? name : rival.server + name, level, fc, avatar, bodyAssets };
}

/** `weakness`: the share that they lack of their strength. */
export const defendingHeroes = (world: World, { profileId }: Defender, weakness = 0): FightWarriorRecord[] =>
  defendersOf(world, profileId).map(({ hp = 0, fc = 0, ...hero }) => {
    const [life, power] = [hp, fc].map((num) => Math.round(num * (1 - weakness)));
    return { ...hero, hp: life, maxHp: life, fc: power };
  });

export function pointRecord(
  defender: Defender,
  side: Side,
  clanId: number,
  templateId: number,
  star: number,
): ClanBattlePointRecord {
  const { name: defendName, level: defendLevel, fc: defendFc, bodyAssets } = defender;
  const id = pointId(side, templateId);
  const nobody = { defendName: '', defendLevel: 0, defendFc: 0, defendAvatar: 0, defendAssets: 0 };
  const somebody = { defendName, defendLevel, defendFc, defendAvatar: portraitOf(defender), defendAssets: bodyAssets };
  return { clanId, templateId, id, star, ...(id ? somebody : nobody) };
}
