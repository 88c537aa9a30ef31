/*
 * Lays out one attribute row of 644 by 54: name plate, red and green fills on one bar, value,
 * difference and lock.
 */
import { node, skin } from '@/component/layout';

/**
 * Leaves a rim of 4 at the sides and 5 above and below inside barBg. Its width has to agree with
 * ROOM in GuWashViewItem.
 */
const fill = { x: 112, y: 13, width: 352, height: 22 } as const;

export default node('View', { width: 644, height: 54 }, [
  node('Image', { var: 'nameBg', x: 0, y: 5, width: 100, height: 38 }),
  skin('barBg', { x: 108, y: 8, width: 360, height: 32 }),
  skin('barFillRed', { var: 'redBar', ...fill }),
  skin('barFillGreen', { var: 'bar', ...fill }),
  node('Sprite', { var: 'glowBox', x: 288, y: 24 }),
  node('Box', { var: 'nameBox', x: 0, y: 5, width: 100, height: 38 }),
  node('Box', { var: 'barSp', x: 108, y: 8, width: 360, height: 32 }),
  node('Box', { var: 'gainBox', x: 474, y: 8, width: 104, height: 32 }),
  node('Button', { var: 'lockBox', skin: 'ui/gu/lock_off.png', x: 592, y: 2, width: 44, height: 44 }),
]);
