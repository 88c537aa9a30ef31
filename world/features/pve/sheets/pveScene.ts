import { type RowOf, sheet } from '../../../game/sheet';

/** Where one arrives who comes through no exit, and who comes to idle. */
export type PlaceRow = RowOf<'pveScene'> & Partial<Record<'start' | 'idleStart', { x: number; y: number }>>;

/** Copper, and the ingot and the silk of one grade. */
const idleAwards = (ingot: number) => [
  { id: 10100011, num: 60 },
  { id: ingot, num: 1 },
  { id: ingot + 1, num: 1 },
];

/**
 * Scenes to walk in. Whatever stands in the way, these parts block it for certain, and the points of "pvePoint" stand free:
 * a boathouse in 1001 (720–1280 × 520–820), a pond in 1005 (900–1700 × 700–1150), a mill in 1008 (1250–1750 × 900–1300).
 */
export default sheet<PlaceRow>(
  [
    {
      id: 1001,
      name: '霧燈渡口',
      type: 1,
      place: 1,
      level: 1,
      entry: 10010001,
      nexts: [1005, 1004],
      map: 'ferry_dusk',
      width: 2000,
      height: 1600,
      sound: 102,
      award: { id: 10100011, num: 500 },
      defaultWeahter: 4,
    },
    {
      id: 1005,
      name: '蘆花灘',
      type: 1,
      place: 1,
      level: 1,
      entry: 10050001,
      nexts: [1001, 1008],
      map: 'reeds_dawn',
      width: 2600,
      height: 1800,
      sound: 102,
      award: { id: 10100011, num: 800 },
      pvePointCount: 1,
      defaultWeahter: 5,
    },
    {
      id: 1008,
      name: '石磨谷',
      type: 1,
      place: 2,
      level: 1,
      pre: 1005,
      fog: true,
      map: 'mill_night',
      width: 3000,
      height: 2200,
      sound: 104,
      award: { id: 10100001, num: 50 },
      pvePointCount: 3,
      start: { x: 420, y: 1780 },
      defaultWeahter: 6,
      weathers: [1, 2],
      nexts: [1009],
      hangUp: 1,
      order: 1,
      awardList: idleAwards(33600001),
      idleStart: { x: 1300, y: 1520 },
    },
    {
      id: 1009,
      name: '舊水閘',
      type: 1,
      place: 2,
      level: 1,
      pre: 1008,
      fog: true,
      entry: 10090001,
      map: 'sluice_day',
      width: 2400,
      height: 2100,
      sound: 102,
      award: { id: 10100001, num: 100 },
      pvePointCount: 1,
      defaultWeahter: 5,
      hangUp: 2,
      order: 2,
      awardList: idleAwards(33600003),
      idleStart: { x: 760, y: 960 },
    },
  ],
  {
    place: 'pvePlace',
    pre: 'pveScene',
    nexts: 'pveScene',
    entry: 'pvePoint',
    sound: 'sound',
    award: 'item',
    awardList: 'item',
    defaultWeahter: 'weather',
    weathers: 'weather',
  },
);
