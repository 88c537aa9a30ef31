import { board, node, roundButton, skin } from '@/component/layout';
import { PLACES, TILE } from './FloorGame';

const TRAY = { width: 704, height: 122 };
const tool = <const Var extends string>(name: Var, label: string, x: number) =>
  roundButton({
    var: name,
    label,
    skin: `ui/removefloor/${name}.png`,
    x,
    bottom: 24,
    width: 96,
    height: 104,
    labelPadding: '76,-8,0,-8',
  });

/** Where the tiles of the row will lie. */
const places = Array.from({ length: PLACES }, (_, i) =>
  skin('bandDark', {
    x: TRAY.width / 2 + (i - PLACES / 2) * TILE.width + 6,
    y: (TRAY.height - TILE.height) / 2 + 4,
    width: TILE.width - 12,
    height: TILE.height - 12,
  }),
);

/** From above: the floors, both stacks with what was moved out between them, the row, and the tools. */
export default node('View', { width: 720 }, [
  node('Sprite', { var: 'infoView' }),
  node('Box', { var: 'stackBox', left: 0, right: 0, bottom: 290, height: 100 }, [
    node('Sprite', { var: 'leftView', x: 62, y: 50 }),
    node('Sprite', { var: 'rightView', x: 658, y: 50 }),
  ]),
  node('Box', { var: 'waitBox', x: 8, bottom: 140, width: TRAY.width, height: TRAY.height }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    ...places,
    node('Sprite', { var: 'waitView', width: TRAY.width, height: TRAY.height }),
  ]),
  tool('disruptBtn', '打亂', 280),
  tool('returnBtn', '撤回', 412),
  tool('outBtn', '移出', 544),
]);
