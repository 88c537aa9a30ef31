import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { area } from '../../game/area';
import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import { needRow, row, rowsOf } from '../../sheets';
import { merge, templateOf } from '../item/things';
import { COPPER, EXPERIENCE } from './kinds';

export const [FREE, PLACED] = [4, 5];
export const [READY, ACTIVATED] = [1, 2];

const PHOTO_NEW = 1463;

/** The levels at which the positions open. */
const OPENING_LEVELS = 7456;
/** A spirit among fighters: its type, and where their numbers begin. */
const SPIRIT = 5;
const FIGHTERS_FROM = 7000;

const UNRAISED = { level: 1, exp: 0, star: 1, starConsumeCount: 0, awakenStage: 0, openAwaken: false };
export type Growth = typeof UNRAISED;

/** A spirit that was never raised has no instance. */
export const growthOf = ({ instance }: Item): Growth => ({ ...UNRAISED, ...instance });

export function raise(spirit: Item, growth: Partial<Growth>) {
  spirit.instance = { ...growthOf(spirit), ...growth };
}

export const ownSpirits = ({ bag }: Player) => bag.items.filter(({ packIndex }) => [FREE, PLACED].includes(packIndex));

export function spiritOf(player: Player, id: number): Item {
  return ownSpirits(player).find((spirit) => spirit.id === id) ?? player.refuse('禦靈不存在');
}

export const positionsOf = ({ profile }: Player) =>
  needRow('constant', OPENING_LEVELS)
    .value!.split('#')
    .map((level) => Number(Number(level) <= profile.level));

/** Position 0 is the bag. */
export const place = (spirit: Item, pos: number) => Object.assign(spirit, { pos, packIndex: pos ? PLACED : FREE });

/** The placed ones, as they go into a fight. */
export function spiritsOf(player: Player): FightWarriorRecord[] {
  const placed = ownSpirits(player).filter(({ pos }) => pos);
  return placed.map((spirit) => {
    const { templateId, pos } = spirit;
    const { level, star, awakenStage } = growthOf(spirit);
    const fighter = { id: FIGHTERS_FROM + (templateId % 1000), templateId, type: SPIRIT, profileId: player.profile.id };
    return { ...fighter, pos, level, star, awakenStage, hp: 1, maxHp: 1 };
  });
}

export const levelsOf = (spirit: Item) => rowsOf('elfLevel').filter(({ color }) => color === templateOf(spirit).color);

export const priceOfLevel = ({ upgradeNum = 0, currencyNum = 0 }): Goods[] => [
  { id: EXPERIENCE, num: upgradeNum },
  { id: COPPER, num: currencyNum },
];

export function levelCosts(spirit: Item): Goods[] {
  const passed = levelsOf(spirit).filter(({ level }) => level! < growthOf(spirit).level);
  return merge(passed.flatMap(priceOfLevel));
}

export function starCosts(spirit: Item): Goods[] {
  const { templateId } = spirit;
  const { star, awakenStage, starConsumeCount } = growthOf(spirit);
  const stages = rowsOf('elfAwaken').filter(({ elf }) => elf === templateId);
  const steps = stages.slice(0, awakenStage).flatMap(({ consume = [] }) => consume);
  for (let passed = 1; passed < star; passed++) {
    const awakened = row('elfStar', templateId, passed + 1)?.awaken ? stages : [];
    for (const { consume = [] } of [needRow('elfStar', templateId, passed), ...awakened]) steps.push(...consume);
  }
  return merge([...steps, ...(starConsumeCount ? [{ id: templateId, num: starConsumeCount }] : [])]);
}

/** Each kind that the player has met, with the highest star that he has seen of it. */
export const albumOf = area('elfAlbum', () => ({}) as Record<number, { state: number; star: number }>);

/** The client hears of a new kind. False when the album shows that star already. */
export function enterInAlbum(player: Player, spirit: Item): boolean {
  const { templateId } = spirit;
  const { star } = growthOf(spirit);
  const entry = albumOf(player)[templateId];
  if (entry && entry.star >= star) return false;
  albumOf(player)[templateId] = { state: entry?.state ?? READY, star };
  if (!entry) player.push(PHOTO_NEW, templateId);
  return true;
}
