import { pick, random } from './draw';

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
] as const;

const hairs = ['long', 'tail', 'knot', 'buns', 'hat', 'crown'] as const;
/** Seen less often, so that they stay special. */
const rareHairs = ['band', 'cap', 'hood', 'braid', 'loops', 'bald'] as const;
const faces = ['calm', 'stern', 'sly', 'elder', 'rough', 'veiled'] as const;
const weapons = ['sword', 'spear', 'fan', 'brush', 'saber', 'staff'] as const;

export interface Look {
  robe: number;
  hair: (typeof hairs)[number] | (typeof rareHairs)[number];
  face: (typeof faces)[number];
  weapon: (typeof weapons)[number] | 'none';
  hairColor: string;
  skin: string;
  dress: 'long' | 'short' | 'armour';
  scarf: boolean;
  fringe: boolean;
  /** The weapon shines in this colour. */
  light?: string;
}

/** People whom the story describes, by their figures. */
const known: Record<string, Partial<Look>> = {
  // 阿蒲
  110104: { face: 'calm', hair: 'buns', dress: 'long', weapon: 'none', hairColor: '#20232D', scarf: true, robe: 2 },
  // 石七
  110105: { face: 'rough', hair: 'knot', dress: 'short', weapon: 'none', hairColor: '#20232D', robe: 4 },
  // 鵝賬房
  110107: { face: 'sly', hair: 'hat', dress: 'long', weapon: 'brush', hairColor: '#43302B', robe: 5 },
  // 醉漢
  drunkard: {
    face: 'rough',
    hair: 'knot',
    dress: 'short',
    weapon: 'none',
    hairColor: '#43302B',
    skin: '#EDB394',
    robe: 6,
  },
  // 秤伯
  110108: { face: 'elder', hair: 'knot', dress: 'long', weapon: 'staff', hairColor: '#DAD6CB', robe: 0 },
};

/** Heroines to whom chance would give a beard. */
const beardless = ['110113', '110127', '110133'];

/** The protagonist in other clothes. */
const dressed: Record<string, Partial<Look>> = {
  190101: { robe: 2, dress: 'long', scarf: true },
  190102: { robe: 1, dress: 'long', scarf: false },
  190103: { robe: 6, dress: 'armour', scarf: true },
};

/** The look that belongs to an id. */
export function lookOf(id: string | number): Look {
  if (dressed[id]) return { ...lookOf(110101), ...dressed[id] };
  const r = random(`hero${id}`);
  const byChance = pick(r, [...faces, 'calm', 'calm', 'stern'] as const);
  const face = beardless.includes(String(id)) ? 'sly' : byChance;
  const man = face === 'elder' || face === 'rough';
  const rare = random(`hair${id}`);
  const look: Look = {
    face,
    robe: Math.floor(r() * robes.length),
    hair: pick(r, man ? (['knot', 'hat', 'knot', 'tail'] as const) : hairs),
    weapon: pick(r, weapons),
    scarf: r() < 0.35,
    fringe: r() < 0.6,
    hairColor:
      face === 'elder' ? '#DAD6CB' : pick(r, ['#20232D', '#20232D', '#20232D', '#43302B', '#D9D4C8', '#5A2630']),
    skin: pick(r, ['#F8E3C9', '#F3D7B6', '#E3BC94']),
    dress: pick(r, ['long', 'long', 'short', 'armour'] as const),
    ...known[id],
  };
  if (rare() < 0.45) look.hair = pick(rare, man ? (['band', 'cap', 'hood', 'bald'] as const) : rareHairs.slice(0, 5));
  return look;
}

/** The same person with empty hands. */
export const unarmed = (id: string): Look => ({ ...lookOf(id), weapon: 'none' });

/** The protagonist with the weapon that belongs to another figure. */
export function armedAs(id: string, isLit: boolean) {
  const { weapon, robe } = lookOf(id);
  const kind = weapon === 'none' ? 'sword' : weapon;
  return { ...lookOf(110101), weapon: kind, robe, ...(isLit && { light: '#9BE8FF' }) };
}
