import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import type { ArenaPlayerRecord } from '@/model/meta/trial/ArenaPlayer';
import { shared } from '../../game/area';
import { personOf, playerOf, residents } from '../../game/neighbours';
import type { World } from '../../game/World';
import { needRow, row } from '../../sheets';
import { lineUp } from '../fight/fightLineup';
import { forms, PROTAGONIST } from '../warrior/heroes';

export const ARENA = 3;
/** The counter of the day's challenges on both ladders. */
export const ATTEMPTS = 2001;
/** So many of the strongest and of the weakest stand in the order of their power. */
const SORTED = 12;
const CELLS = [0, 2, 4, 6, 8];
/** For one more. */
const SIXTH = 1;
const FIRST_FIGHTER = 10_001;

/** Between those the strong and the weak take turns, so that there is always somebody to beat and somebody to fear. */
export function firstOrder(): number[] {
  const ids = residents.map(({ profileId }) => profileId);
  const middle = ids.slice(SORTED, -SORTED);
  const mixed = middle.map((_, i) => middle.at(i % 2 ? -(i + 1) / 2 : i / 2)!);
  return [...ids.slice(0, SORTED), ...mixed, ...ids.slice(-SORTED)];
}

/** The ids of all who hold a rank, from the first on. */
export const ladderOf = shared('arena', () => ({ ids: firstOrder() }));

/** Who holds none stands behind the last. */
export function rankOf(world: World, profileId: number, ids = ladderOf(world).ids): number {
  return ids.indexOf(profileId) + 1 || ids.length + 1;
}

export function entryOf(world: World, rank: number, ids = ladderOf(world).ids): ArenaPlayerRecord | null {
  const person = personOf(world, ids[rank - 1] ?? 0);
  if (!person) return null;
  const { profileId: id, name, level, fc, bodyAssets, avatar, avatarBox } = person;
  return { id, rank, name, level, fc, bodyAssets, avatar, avatarBox };
}

/** A winner from below takes the other one's rank. Gives the places that he has risen. */
export function overtake(ids: number[], winner: number, loser: number): number {
  const [from, to] = [winner, loser].map((id) => ids.indexOf(id));
  if (from <= to) return 0;
  Object.assign(ids, { [from]: loser, [to]: winner });
  return from - to;
}

/** The server that somebody comes from, where several meet. */
export const serverOf = (world: World, profileId: number): number =>
  Number(playerOf(world, profileId)?.profile.sid ?? 1 + (profileId % 4));

/** The heroes who defend a player or a resident. A resident has other ones for each `team`. */
export function defendersOf(world: World, profileId: number, team = 0): FightWarriorRecord[] {
  const player = playerOf(world, profileId);
  const heroes = player ? lineUp(player, { type: ARENA, point: 0 }).warriorList! : heroesOf(world, profileId, team);
  return numbered(heroes, profileId, team);
}

/** No two fighters of a fight have the same number, though both sides may bring the same hero. */
export const numbered = (heroes: FightWarriorRecord[], profileId: number, team = 0): FightWarriorRecord[] =>
  heroes.map((hero, i) => ({ ...hero, id: FIRST_FIGHTER + 100 * team + i, profileId }));

function heroesOf(world: World, profileId: number, team: number): FightWarriorRecord[] {
  const { level, fc } = personOf(world, profileId)!;
  const partners = forms.filter(({ id, warriorId }) => warriorId !== PROTAGONIST && id % 100 === 1);
  const nth = (i: number) => partners[(profileId * 7 + (team * CELLS.length + i) * 3) % partners.length].id;
  return heroesIn(
    CELLS.map((_, i) => nth(i)),
    level,
    fc,
  );
}

/** Heroes in these forms, of that power together. */
export function heroesIn(formIds: readonly number[], level: number, fc: number): FightWarriorRecord[] {
  const star = Math.min(5, 1 + Math.floor(level / 18));
  return formIds.map((formId, i) => {
    const { commonSkillId, finalSkillId } = row('warriorStar', formId, star) ?? {};
    const hp = 200 * level;
    return {
      templateId: needRow('warriorForm', formId).warriorId!,
      formId,
      pos: CELLS[i] ?? SIXTH,
      level,
      star,
      fc: Math.round(fc / formIds.length),
      hp,
      maxHp: hp,
      morale: 2,
      skillList: [commonSkillId, finalSkillId].flatMap((skillId) => (skillId ? [{ skillId, level }] : [])),
    };
  });
}
