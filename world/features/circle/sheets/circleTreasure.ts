import { type RowOf, sheet } from '../../../game/sheet';

/** By scene. All lie on ground that can be walked. */
const places: Record<number, [x: number, y: number][]> = {
  1001: [
    [750, 440],
    [1740, 1280],
    [510, 980],
    [1530, 500],
    [990, 1460],
    [750, 980],
    [1350, 980],
    [1140, 470],
  ],
  1005: [
    [780, 560],
    [2370, 1370],
    [1350, 1550],
    [1800, 560],
    [300, 1310],
    [1890, 1580],
    [810, 1430],
    [1290, 620],
  ],
  1008: [
    [930, 740],
    [2760, 1520],
    [300, 1880],
    [1590, 1610],
    [2190, 770],
    [870, 1460],
    [1560, 860],
    [2160, 1400],
  ],
};
const TYPES = 3;

export default sheet<RowOf<'circleTreasure'>>(
  Object.entries(places).flatMap(([scene, spots], group) =>
    spots.map(([pointX, pointY], i) => ({
      id: group * spots.length + i + 1,
      scene: Number(scene),
      pointX,
      pointY,
      type: ((i * 2) % TYPES) + 1,
    })),
  ),
  { scene: 'pveScene', type: 'circleTreasureType' },
);
