/** The beasts of the clans, and what their members feed them. */
import type { GuardRecord } from '@/model/meta/clan/ClanGuard';
import type { ClanGuardFeedLog } from '@/model/meta/clan/ClanGuards';
import { shared } from '../../game/area';
import type { Clan } from '../../game/clans';
import { FIRST_CLAN } from '../../game/neighbours';
import type { World } from '../../game/World';
import { needRow, row } from '../../sheets';

const FEEDS_KEPT = 30;
/** Their ids are those of figures in a scene, where players have theirs, too. */
const FIRST_ID = 700_001;

export interface Guard extends Required<GuardRecord> {
  /** Within its level. */
  exp: number;
}

interface Kept {
  /** By the clan. */
  guards: Record<number, Guard[]>;
  feeds: Record<number, ClanGuardFeedLog[]>;
  nextId: number;
}

const [TORTOISE, BIRD, QILIN, BAIZE, PIXIU] = [1, 2, 3, 4, 5];

/**
 * Those of the clan that `player` leads, as kind, level, star and experience. The first three show: one can gain a star, one
 * is a feed short of a level, and one is at the top.
 */
const firstGuards: [templateId: number, level: number, star: number, exp?: number][] = [
  [BAIZE, 6, 3],
  [BIRD, 4, 4, 795],
  [TORTOISE, 10, 7],
  [BAIZE, 1, 3],
  [BAIZE, 2, 3],
  [BIRD, 1, 1],
  [QILIN, 3, 2],
  [QILIN, 1, 2],
  [PIXIU, 2, 3],
];
const SHOWN = 3;

const kept = shared('clanGuards', (): Kept => ({ guards: {}, feeds: {}, nextId: FIRST_ID }));

/** Those of a clan. Each clan begins with a tortoise. */
export function guardsOf(world: World, clan: Clan): Guard[] {
  const { guards } = kept(world);
  if (!guards[clan.id]) {
    guards[clan.id] = [];
    const first: typeof firstGuards = clan.id === FIRST_CLAN ? firstGuards : [[TORTOISE, 1, 1]];
    first.forEach(([templateId, level, star, exp = 0], i) => {
      Object.assign(addGuard(world, clan, templateId), { level, star, exp, show: i < SHOWN });
    });
  }
  return guards[clan.id];
}

export function addGuard(world: World, clan: Clan, templateId: number): Guard {
  const state = kept(world);
  const star = needRow('clanGuard', templateId).initStar!;
  const guard = { id: state.nextId++, templateId, level: 1, star, exp: 0, show: false };
  guardsOf(world, clan).push(guard);
  return guard;
}

export function removeGuards(world: World, clan: Clan, ids: readonly number[]) {
  kept(world).guards[clan.id] = guardsOf(world, clan).filter(({ id }) => !ids.includes(id));
}

export const feedsOf = (world: World, clan: Clan): ClanGuardFeedLog[] => (kept(world).feeds[clan.id] ??= []);

export const guardRecord = ({ exp, ...guard }: Guard): GuardRecord => guard;

const expOf = ({ templateId, level }: Guard) => needRow('clanGuardLevel', templateId, level).exp!;

/** The one that is fed next: of those that show, the lowest that can still grow. */
export const hungriest = (world: World, clan: Clan): Guard | undefined =>
  guardsOf(world, clan)
    .filter((guard) => guard.show && expOf(guard))
    .sort((a, b) => a.level - b.level)[0];

/** True when its level has risen. */
export function feed(guard: Guard, exp: number): boolean {
  const { level } = guard;
  guard.exp += exp;
  for (let need = expOf(guard); need && guard.exp >= need; need = expOf(guard)) {
    guard.exp -= need;
    guard.level++;
  }
  return guard.level > level;
}

export function noteFeed(world: World, clan: Clan, log: ClanGuardFeedLog) {
  const feeds = feedsOf(world, clan);
  feeds.push(log);
  if (feeds.length > FEEDS_KEPT) feeds.shift();
}

/** What the beasts that show give to a hero: a row's `att` counts as the attack that is his. */
export const bonuses = (world: World, clan: Clan) =>
  guardsOf(world, clan)
    .filter(({ show }) => show)
    .map(({ templateId, level, star }) => {
      const { id, level: _, exp, ...gains } = needRow('clanGuardLevel', templateId, level);
      const { factor = 1 } = row('clanGuardStar', needRow('clanGuard', templateId).color!, star) ?? {};
      return Object.fromEntries(Object.entries(gains).map(([key, gain]) => [key, Math.floor(Number(gain) * factor)]));
    });
