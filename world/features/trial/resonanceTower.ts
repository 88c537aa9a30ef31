import { pick, random } from '../../art/draw';
import { forms, PROTAGONIST } from '../warrior/heroes';

/** Three floors of eight points; every fourth is guarded by a master. */
export const FLOORS = [1, 2, 3];
const POINTS = 8;
const GREAT = 4;
const TEAMS = 2;
const GUARDS = 6;

const places = ['雲階', '松徑', '鶴門', '鏡臺', '風廊', '星橋', '月闕', '仙臺'];

/** "206": the sixth point of the second floor. */
export const pointIds = FLOORS.flatMap((floor) => places.map((_, i) => floor * 100 + i + 1));

/** How many points lie below it, and itself. */
const heightOf = (id: number) => (Math.floor(id / 100) - 1) * POINTS + (id % 100);

const guards = forms.filter(({ id, warriorId }) => warriorId !== PROTAGONIST && id % 100 === 1).map(({ id }) => id);

export function pointOf(id: number) {
  const r = random(`tower${id}`);
  const team = () => {
    const free = [...guards];
    return Array.from({ length: GUARDS }, () => free.splice(free.indexOf(pick(r, free)), 1)[0]);
  };
  const level = id % 100;
  return {
    id,
    floorId: Math.floor(id / 100),
    level,
    type: level % GREAT ? 1 : 2,
    name: places[level - 1],
    teams: Array.from({ length: TEAMS }, team),
  };
}

/** Each point is about a quarter stronger than the one below it, and a master twice as strong as a gate before. */
export function guardsOf(id: number): { level: number; fc: number } {
  const height = heightOf(id);
  return { level: Math.min(80, 8 + 3 * height), fc: Math.round(1500 * 1.24 ** height * (id % GREAT ? 1 : 1.15)) };
}
