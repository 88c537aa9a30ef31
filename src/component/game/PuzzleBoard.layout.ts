import { board, iconButton, list, node } from '@/component/layout';

const [SIDE, INSET, TRAY] = [648, 22, 136];

export default node('View', { width: SIDE, height: SIDE + 10 + TRAY }, [
  board({ x: 0, y: 0, width: SIDE, height: SIDE }),
  node('Box', { var: 'gridView', x: INSET, y: INSET, width: SIDE - 2 * INSET, height: SIDE - 2 * INSET }),
  node('Box', { var: 'trayBox', x: 0, y: SIDE + 10, width: SIDE, height: TRAY }, [
    board({ x: 0, y: 0, width: SIDE, height: TRAY }),
    list({ var: 'puzzleList', scroll: 'x', x: 90, y: 14, width: 468, height: 108, repeatY: 1, spaceX: 12 }),
    iconButton('arrowRound', { var: 'leftBtn', x: 72, y: 40, scaleX: -1 }),
    iconButton('arrowRound', { var: 'rightBtn', x: 576, y: 40 }),
  ]),
]);
