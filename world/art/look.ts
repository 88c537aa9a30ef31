import { cast } from './cast';
import { pick, random } from './draw';
import type { Hair } from './hair';
import type { faces } from './head';
import type { Weapon } from './held';

/** Robe, lining, trim. */
export const robes = [
  ['#31506E', '#EFE4CB', '#C9A25B'],
  ['#B53A25', '#2C2F3A', '#E2BE74'],
  ['#3D7A6C', '#F1E6CC', '#D8B567'],
  ['#6A4468', '#EBD3C2', '#D9B25F'],
  ['#C28B3B', '#4B2D25', '#F3DFA8'],
  ['#EDE3CD', '#35566F', '#B53A25'],
  ['#2D303B', '#A93425', '#C9A25B'],
  ['#7EA6B4', '#F8EFDC', '#31506E'],
  // Worn by single heroes
  ['#3A4566', '#C96B3C', '#E9DFC6'],
  ['#E79AAE', '#F7EFDC', '#5E8C5A'],
  ['#CFE4EE', '#4C86B0', '#FFFFFF'],
  ['#5F7A45', '#EFE0B6', '#C98B3C'],
  ['#8A5A34', '#EAD7B2', '#E0B560'],
  ['#F1F0EA', '#2A2E3A', '#B53A25'],
  ['#8D83B5', '#F0ECFA', '#D5E4EE'],
  ['#D9622B', '#7A2415', '#FFD65A'],
  ['#6F7B86', '#3A2A28', '#DDB973'],
  ['#B98A58', '#5F7C93', '#F3DFA8'],
] as const;
const COMMON_ROBES = 8;

export interface Look {
  robe: number;
  hair: Hair;
  face: keyof typeof faces;
  weapon: Weapon | 'none';
  hairColor: string;
  skin: string;
  dress: 'long' | 'short' | 'armour';
  scarf: boolean;
  fringe: boolean;
  beard?: 'goatee' | 'thin' | 'moustache' | 'full' | 'long';
  eyes?: string;
  /** Of what he wears on his head. */
  accent?: string;
  /** Around the shoulders, and the strokes on it. */
  cape?: [string, string];
  /** Of a fox, in this colour. */
  tails?: string;
  /** Against that of most people. A child's head is larger, for that. */
  size?: number;
  /** What his portrait stands before: the day's sun, if nothing else. */
  sky?: 'night' | 'water';
  /** The weapon shines in this colour. */
  light?: string;
}

export const isChild = ({ size = 1 }: Look) => size < 0.8;

const [BLACK, BROWN, GREY] = ['#20232D', '#43302B', '#DAD6CB'];

/** People whom the story describes, by their figures. */
const known: Record<string, Partial<Look>> = {
  drunkard: { face: 'rough', hair: 'knot', dress: 'short', weapon: 'none', hairColor: BROWN, skin: '#EDB394', robe: 6 },
};

/** The protagonist in other clothes. */
const dressed: Record<string, Partial<Look>> = {
  190101: { robe: 2, dress: 'long', scarf: true },
  190102: { robe: 1, dress: 'long', scarf: false },
  190103: { robe: 6, dress: 'armour', scarf: true },
};

const women = {
  hairs: ['long', 'buns', 'braid', 'tail', 'hood'],
  faces: ['gentle', 'calm', 'proud', 'sly', 'veiled'],
} as const;
const men = {
  hairs: ['knot', 'tail', 'hat', 'cap', 'kerchief', 'bald'],
  faces: ['steady', 'stern', 'rough', 'elder'],
} as const;

/** The look that belongs to an id. Townspeople have theirs by chance. */
export function lookOf(id: string | number): Look {
  if (dressed[id]) return { ...lookOf(110101), ...dressed[id] };
  const hero = cast.get(String(id));
  if (hero) return hero;
  const r = random(`hero${id}`);
  const people = r() < 0.45 ? women : men;
  const face = pick<Look['face']>(r, people.faces);
  return {
    face,
    robe: Math.floor(r() * COMMON_ROBES),
    hair: pick<Hair>(r, people.hairs),
    weapon: pick(r, ['sword', 'spear', 'fan', 'brush', 'saber', 'staff']),
    scarf: r() < 0.35,
    fringe: r() < 0.6,
    hairColor: face === 'elder' ? GREY : pick(r, [BLACK, BLACK, BROWN]),
    skin: pick(r, ['#F8E3C9', '#F3D7B6', '#E3BC94']),
    dress: pick(r, ['long', 'long', 'short', 'armour']),
    ...known[id],
  };
}

/** The same person with empty hands. */
export const unarmed = (id: string): Look => ({ ...lookOf(id), weapon: 'none' });

export const LIGHT = '#9BE8FF';
/** The protagonist with another weapon. */
export const armedWith = (weapon: Weapon, isLit: boolean): Look => ({
  ...lookOf(110101),
  weapon,
  ...(isLit && { light: LIGHT }),
});
