import { type RowOf, sheet } from '../../../game/sheet';

/** Where mines may lie, by scene. All lie on ground that can be walked. */
const places: Record<number, [x: number, y: number][]> = {
  1001: [
    [750, 440],
    [1740, 1280],
    [780, 1130],
    [1530, 500],
    [990, 1460],
    [1660, 690],
  ],
  1005: [
    [780, 560],
    [2370, 1370],
    [1350, 1550],
    [1800, 560],
    [300, 1310],
    [810, 1430],
  ],
  1008: [
    [930, 740],
    [2760, 1520],
    [300, 1880],
    [1590, 1610],
    [2190, 770],
    [1560, 860],
  ],
};

export default sheet<RowOf<'openMinePoint'>>(
  Object.entries(places).flatMap(([scene, spots], group) =>
    spots.map(([x, y], i) => ({ id: group * spots.length + i + 1, scene: Number(scene), x, y })),
  ),
  { scene: 'pveScene' },
);
