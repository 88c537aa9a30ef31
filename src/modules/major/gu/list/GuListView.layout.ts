/*
 * Lays out the page of all gu: a garden picture on top, a board with the star total, and a panel
 * with filter, count and card list. The root has no height of its own; panel and list are tied to
 * top and bottom and so take up what the stage has to spare.
 */
import { bar, board, iconButton, list, node, panel } from '@/component/layout';
import { FOOT, HEAD } from '../layoutParts';

/**
 * The const type parameter keeps each name as a literal type, so that the view's fields can be
 * typed from the layout.
 */
const line = <const Var extends string>(name: Var, y: number) =>
  node('Box', { var: name, x: 132, y, width: 460, height: 34 });

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/gu_garden_bg.jpg', x: 0, y: HEAD - 14, width: 720, height: 360 }),
  node('Sprite', { var: 'lightBox', x: 0, y: HEAD }),
  node('Box', { var: 'totalBox', x: 20, y: 262, width: 680, height: 148 }, [
    board({ x: 0, y: 0, width: 680, height: 148 }),
    node('Box', { var: 'starBox', x: 22, y: 14, width: 96, height: 120 }),
    node('Box', { var: 'totalLabel', x: 22, y: 90, width: 96, height: 44 }),
    line('currentBox', 14),
    bar({ var: 'starBar', x: 132, y: 58, width: 460 }),
    line('nextBox', 98),
    iconButton('rule', { var: 'tipBtn', x: 612, y: 46 }),
  ]),
  panel({ left: 14, right: 14, top: 422, bottom: FOOT, ridge: true }),
  node('Box', { var: 'filterBox', x: 40, y: 438 }),
  node('Box', { var: 'countBox', x: 440, y: 442, width: 236, height: 46 }),
  list({
    var: 'listView',
    left: 28,
    right: 28,
    top: 506,
    bottom: FOOT + 14,
    repeatX: 3,
    spaceX: 12,
    spaceY: 14,
    margin: '6,6,10,8',
  }),
]);
