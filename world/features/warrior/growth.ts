import type { ValueItem } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { needRow, row } from '../../sheets';
import { achieve } from '../achieve/achieves';
import { checkStanding, progress } from '../quests/quests';
import { PROTAGONIST } from './heroes';
import { pushWarrior, warriorOf } from './warriors';

const LEVEL_CHANGED = 2804;
const STAMINA = 2000;

const highestLevel = needRow('version', 1).maxLevel ?? 1;

declare module '../../game/remote' {
  interface Remote {
    /** The protagonist has reached another level. */
    levelUp?(player: Player): void;
  }
}

/** How a warrior stands before and after he has gained experience. */
export interface Growth {
  oldLevel: number;
  newLevel: number;
  /** The role's stamina before. */
  oldLevelStrengthen: number;
}

/**
 * Lets a warrior grow. A level of the protagonist brings stamina and opens features; a partner doesn't rise above him, and what
 * he has learnt beyond that waits.
 */
export function gainExperience(player: Player, templateId: number, exp: number, upgradeTen = false): Growth {
  const warrior = warriorOf(player, templateId);
  const isMajor = templateId === PROTAGONIST;
  const oldLevel = warrior.level;
  const oldLevelStrengthen = player.counter(STAMINA).left;
  const top = isMajor ? highestLevel : Math.min(highestLevel, player.profile.level);
  const needed = () => needRow('warriorLevel', warrior.level)[isMajor ? 'majorExp' : 'exp']!;

  warrior.exp += exp;
  while (warrior.level < top && warrior.exp >= needed()) {
    warrior.exp -= needed();
    warrior.level++;
    if (isMajor) player.counter(STAMINA).add(row('warriorLevel', warrior.level)?.strengthen ?? 0);
  }
  if (isMajor && warrior.level >= top) warrior.exp = Math.min(warrior.exp, needed());

  const { level } = warrior;
  if (isMajor) player.profile.level = level;
  player.push(LEVEL_CHANGED, { templateId, level, exp: warrior.exp, oldLevelStrengthen, upgradeTen });
  if (level !== oldLevel) {
    pushWarrior(player, templateId);
    for (let gained = oldLevel; gained < level; gained++) progress(player, 'warriorLevel');
    if (isMajor) {
      player.checkFeatures();
      for (const levelUp of player.world.remotes.all('levelUp')) levelUp(player);
      achieve(player, 'level', level, true);
    } else checkStanding(player, 'partnerLevel');
  }
  return { oldLevel, newLevel: level, oldLevelStrengthen };
}

/** Experience that lacks for so many levels more. */
export function experienceFor(player: Player, levels: number): number {
  const { level, exp } = warriorOf(player, PROTAGONIST);
  let needed = levels ? -exp : 1;
  for (let next = level; next < level + levels; next++) needed += row('warriorLevel', next)?.majorExp ?? 0;
  return needed;
}

/** What a partner lacks for so high a level; below 0 when more than that waits. */
export function partnerLacks({ level, exp }: { level: number; exp: number }, goal: number): number {
  let lacking = -exp;
  for (let next = level; next < goal; next++) lacking += needRow('warriorLevel', next).exp!;
  return lacking;
}

/** The protagonist's, which is given like goods. */
export const experience: ValueItem = {
  count: (player) => warriorOf(player, PROTAGONIST).exp,
  add: (player, num) => void gainExperience(player, PROTAGONIST, num),
};
