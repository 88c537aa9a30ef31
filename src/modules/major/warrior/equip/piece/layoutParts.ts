import { board, node } from '@/component/layout';

/** The anvil, with `itemBox` on it for a cell of 104 and `nameBox` at its foot. */
export const smithy = (y: number) =>
  node('Box', { var: 'equipBg', x: 24, y, width: 624, height: 260 }, [
    node('Image', { skin: 'ui/bg/equip_smithy.png', width: 624, height: 260 }),
    node('Box', { var: 'itemBox', x: 260, y: 64, width: 104, height: 104 }),
    node('Box', { var: 'nameBox', x: 172, y: 204, width: 280, height: 44 }),
  ]);

/** The ground of a hero's six slots. */
export const slotBoard = () =>
  node('Box', { x: 24, y: 58, width: 624, height: 150 }, [
    board({ x: 0, y: 0, width: 624, height: 150 }),
    node('Box', { var: 'slotBox', x: 18, y: 17 }),
  ]);
