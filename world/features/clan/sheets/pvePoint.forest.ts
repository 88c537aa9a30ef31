import { type RowOf, sheet } from '../../../game/sheet';

/** A monster of a clan's forest. */
const TYPE = 15;
const [RIGHT, LEFT] = [4, 6];

const places = [
  { x: 600, y: 1300, dir: RIGHT },
  { x: 480, y: 1050, dir: RIGHT },
  { x: 760, y: 800, dir: RIGHT },
  { x: 1680, y: 810, dir: LEFT },
  { x: 1830, y: 1280, dir: LEFT },
];
const monsters = [
  { name: '竊靈貂', assets: 410104, warriors: [2311] },
  { name: '纏霧蛇', assets: 420105, warriors: [2312] },
  { name: '織夢蛛', assets: 430106, warriors: [2313] },
  { name: '逐光魅', assets: 440104, warriors: [2314] },
  { name: '裂石獸', assets: 410107, warriors: [2315] },
];
/** The beasts that the realms give, gone wild. */
const bosses = [
  { name: '狂化·玄龜', assets: 530103, warriors: [2321] },
  { name: '狂化·麒麟', assets: 530102, warriors: [2322] },
  { name: '狂化·白澤', assets: 530101, warriors: [2323] },
];

export default sheet<RowOf<'pvePoint'>>(
  bosses.flatMap((boss, i) => {
    const scene = 5001 + i;
    const level = 60 + 10 * i;
    return [
      ...monsters.map((monster, k) => ({
        id: scene * 1e4 + k + 1,
        type: TYPE,
        scene,
        level,
        ...places[k],
        ...monster,
      })),
      { id: scene * 1e4 + 9, type: TYPE, scene, level: level + 5, x: 1200, y: 700, dir: RIGHT, ...boss },
    ];
  }),
);
