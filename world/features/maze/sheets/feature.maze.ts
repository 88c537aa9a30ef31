/*
 * Describes the maze feature, whose id 7002 cooldowns and achievements repeat.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  {
    id: 7002,
    name: '迷宮',
    order: 1590,
    pos: 12,
    displayLevel: 15,
    level: 22,
    featureDesc: '每次進去，路都不一樣。量力而行。',
  },
]);
