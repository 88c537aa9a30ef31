import { chance } from '@/engine/time/sources';
import type { Beast } from '@/model/meta/festival/Beast';
import type { Goods } from '../../game/sheet';

const COUNT = 30;
/** Each beast has about so many times the life of the one before. */
const GROWTH = 1.2;

/** Where a player stands on a ladder of beasts: how many he has beaten, and what the next one has left. */
export interface Hunt {
  floor: number;
  hp: number;
}

/** Weak at first: the strongest blow beats two at once. `kinds` take turns with their names and figures. */
export const ladder = (first: number, kinds: { name: string; assets: number }[], size = 1): Beast[] =>
  Array.from({ length: COUNT }, (_, i) => {
    const { name, assets } = kinds[i % kinds.length];
    const rank = ['', '兇猛的', '暴怒的', '千年'][Math.floor(i / kinds.length)] ?? '萬年';
    const hp = Math.round((first * GROWTH ** i) / 10) * 10;
    return { id: i + 1, name: rank + name, hp, assets, scale: size * Math.min(1.12, 0.9 + i * 0.01) };
  });

const beastOf = (beasts: readonly Beast[], floor: number) => beasts[Math.min(floor, beasts.length - 1)];

export const begun = (beasts: readonly Beast[], floor = 0): Hunt => ({ floor, hp: beastOf(beasts, floor).hp });

/** What is left of a blow hits the next beast. Gives what the beaten ones have paid. */
export function strike(
  hunt: Hunt,
  beasts: readonly Beast[],
  hurt: number,
  spoilsOf: (beast: Beast) => Goods[],
): Goods[] {
  const spoils: Goods[] = [];
  hunt.hp -= hurt;
  while (hunt.hp <= 0) {
    spoils.push(...spoilsOf(beastOf(beasts, hunt.floor)));
    hunt.floor++;
    hunt.hp += beastOf(beasts, hunt.floor).hp;
  }
  return spoils;
}

/** A tenth more or less. */
export const about = (hurt: number): number => Math.round(hurt * (0.9 + 0.2 * chance()));
