export const ORANGE = 5;
export const HIGHEST_LEVEL = 10;
export const TIERS = [0, 1, 2];

/** Each line of orange stones, with what it gives most of. */
const lines = [
  { name: '熾焰', gem: 'flame', strong: ['phyAtt', 'magAtt'], desc: '焰不離手，攻勢最盛。' },
  { name: '玄淵', gem: 'deep', strong: ['hp'], desc: '淵深不測，生機綿長。' },
  { name: '鎮嶽', gem: 'peak', strong: ['phyDef', 'magDef'], desc: '如嶽之鎮，刀槍難入。' },
];

export interface Stone {
  id: number;
  name: string;
  color: number;
  mixLevel: number;
  strong: string[];
  icon: string;
  desc: string;
}

const FIRST = 90100001;
const LEFT_BEHIND = '妖魔散去之後，留下的一點魄。';

const plain = (name: string, gem: string, place: number, color: number): Stone => ({
  id: FIRST + place,
  name: `${name}魄晶`,
  color,
  mixLevel: 0,
  strong: [],
  icon: `gem_${gem}`,
  desc: LEFT_BEHIND,
});

/** An orange stone of a line and a tier. */
export const orangeId = (line: number, mixLevel: number) => FIRST + 3 + 10 * line + 100 * mixLevel;
/** What makes a stone of that line and tier out of the one below. */
export const mixStoneId = (line: number, mixLevel: number) => 34000040 + 10 * mixLevel + line;

const orange = lines.flatMap(({ name, gem, strong, desc }, line) =>
  TIERS.map((mixLevel): Stone => {
    const title = ['', '真·', '仙·'][mixLevel];
    return {
      id: orangeId(line, mixLevel),
      name: `${title}${name}魄晶`,
      color: ORANGE,
      mixLevel,
      strong,
      icon: `gem_${gem}${mixLevel ? `_${mixLevel}` : ''}`,
      desc: LEFT_BEHIND + desc,
    };
  }),
);

/** All devil stones, from the faintest on. */
export const stones: Stone[] = [
  plain('微光', 'glimmer', 0, 2),
  plain('幽藍', 'azure', 1, 3),
  plain('紫電', 'violet', 2, 4),
  ...orange,
  plain('赤霄', 'crimson', 4, 6),
];

/** What the forge takes besides the stone, by line and tier. */
export const mixStones = lines.flatMap(({ name }, line) =>
  ['', '仙·'].map((title, i) => ({ id: mixStoneId(line, i + 1), name: `${title}${name}合成石`, color: ORANGE + i })),
);

/** Each step of the forge: from a stone of a line to the next tier. */
export const forges = lines.flatMap((_, line) =>
  TIERS.slice(1).map((mixLevel) => ({
    id: orangeId(line, mixLevel - 1),
    forgeId: orangeId(line, mixLevel),
    mixLevel,
    material: mixStoneId(line, mixLevel),
  })),
);
