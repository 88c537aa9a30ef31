/** The tiers of the five elements, from which all sheets about them follow. */
import type { Goods } from '../../game/sheet';
import type { Guard } from './guards';

const FIRST_POINT = 29_200_000;
const [JADE, COPPER, STONE, TOWER_JADE] = [10100001, 10100011, 32400011, 10100041];
const LEVELS = [26, 40, 54, 68];
/** These tiers bring much. */
const BIG = [2, 4];

/** In the order in which they are dealt, from the top clockwise. */
export const spirits = [
  { element: 1, name: '金靈', figure: 440104, desc: '鋒芒護體，受到的<#o>物理傷害<#n>降低20%。' },
  { element: 3, name: '水靈', figure: 420105, desc: '每回合開始時恢復5%<#o>生命<#n>。' },
  { element: 2, name: '木靈', figure: 430102, desc: '藤蔓纏身，攻擊時有30%機率使敵人<#o>暈眩<#n>。' },
  { element: 4, name: '火靈', figure: 410105, desc: '烈焰灼心，造成的<#o>仙術傷害<#n>提高25%。' },
  { element: 5, name: '土靈', figure: 410108, desc: '厚土如山，<#o>防禦<#n>提高30%。' },
];

export interface ElementGuard {
  id: number;
  tier: number;
  element: number;
  guard: Guard;
}

export const SPIRIT_SKILLS = 7600;

export const tiers = LEVELS.map((level, i) => {
  const id = i + 1;
  const isBig = BIG.includes(id);
  const passAwards: Goods[] = [
    { id: TOWER_JADE, num: 60 * id },
    { id: COPPER, num: 8000 * id },
    ...(isBig ? [{ id: STONE, num: 12 * id }] : []),
  ];
  return {
    id,
    level,
    isBig,
    passAwards: isBig ? [{ id: JADE, num: 200 * id }, ...passAwards] : passAwards,
    allAwards: [
      { id: JADE, num: 50 * id },
      { id: COPPER, num: 5000 * id },
    ],
    /** What each fallen guard adds to the others, in percent. */
    riot: [8, 16, 26, 40],
  };
});

export const elementGuards: ElementGuard[] = tiers.flatMap(({ id: tier, level }) =>
  spirits.map(({ element, name, figure }, slot) => {
    const id = 7000 + 100 * tier + slot + 1;
    const guard = { point: FIRST_POINT + id, name, figure, level: level + slot, men: Math.min(3, tier), element };
    return { id, tier, element, guard };
  }),
);

export const elementGuardOf = (id: number) => elementGuards.find((one) => one.id === id);
