/*
 * Stacks the rock, the role and a veiled name plate in that order, so the plate covers whatever
 * reaches below y 204.
 */
import { node, veil } from '@/component/layout';

export default node('View', { width: 200, height: 270 }, [
  node('Image', { skin: 'ui/achieve/hide_stand.png', x: 0, y: 150, width: 200, height: 110 }),
  node('Sprite', { var: 'roleBox', x: 100, y: 174 }),
  node('Box', { x: -4, y: 204, width: 208, height: 62 }, [
    veil({ x: 0, y: 0, width: 208, height: 62 }),
    node('Box', { var: 'nameBox', x: 10, y: 5, width: 188, height: 28 }),
    node('Box', { var: 'countBox', x: 10, y: 32, width: 188, height: 24 }),
  ]),
]);
