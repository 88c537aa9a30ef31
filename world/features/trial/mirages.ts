import type { Goods } from '../../game/sheet';
import { floors } from './towerFloors';

const GRADES = 20;
const STAGES = 2;
/** Every so many grades leave a box, and fill one of the bar. */
const BOX_EVERY = 5;
const FIRST_LEVEL = 20;
const [JADE, COPPER, STONE] = [10100001, 10100011, 32400011];

/** A grade of the mirage. Those who guard the trial tower are mirrored in it. */
export const mirages = floors.slice(0, STAGES * GRADES).map(({ id, guard }) => {
  const stage = Math.ceil(id / GRADES);
  const grade = id - (stage - 1) * GRADES;
  const awards: Goods[] = [{ id: COPPER, num: 400 * id }];
  return { id, stage, grade, level: FIRST_LEVEL + stage * 10, guard, awards, manualReceive: grade % BOX_EVERY === 0 };
});

export const mirageOf = (id: number) => mirages[id - 1];
export const miragesOf = (stage: number) => mirages.filter((one) => one.stage === stage);
/** What the last of a stage leaves behind the player. */
export const before = (stage: number) => (stage - 1) * GRADES;

export const boxAwards = (id: number): Goods[] => [
  { id: JADE, num: 10 + id },
  { id: STONE, num: 1 + Math.floor(id / 10) },
];

export const stageAwards = mirages
  .filter(({ manualReceive }) => manualReceive)
  .map(({ id, stage, grade }, i) => ({
    id: i + 1,
    level: 1,
    stage,
    point: id,
    finalAward: grade === GRADES,
    award: [
      { id: JADE, num: 10 * grade },
      { id: COPPER, num: 1000 * id },
    ],
  }));
