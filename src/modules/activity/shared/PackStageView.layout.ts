import { board, button, iconButton, list, node, panel, tabBar, title } from '@/component/layout';
import { gold, ink } from '@/component/layout/tokens';

/** It lies above the tabs of any hub. */
const SHEET = { x: 14, width: 692, bottom: 150, height: 224 };
const rim = { font: 'title', stroke: 8, strokeColor: ink[900], color: gold[100] };

/** Who shows the packs stands before the painting's disc; what a pack holds lies at his feet. */
export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', left: 0, bottom: 0 }),
  node('Sprite', { var: 'starBox', x: 360, y: 230 }),
  node('Sprite', { var: 'roleBox' }),
  node('Image', { var: 'titleImage', x: 34, y: 44 }),
  title({ var: 'titleLabel', ...rim, fontSize: 68, x: 34, y: 44, height: 84 }),
  node('Sprite', { var: 'timeBox', x: 36, y: 160 }),
  node('Box', { var: 'ratioBox', x: 34, y: 196, width: 190, height: 112 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ text: '超值', fontSize: 26, color: gold[300], centerX: 0, y: 12 }),
    title({ var: 'ratioLabel', fontSize: 40, color: '#FFF799', centerX: 0, y: 48 }),
  ]),
  iconButton('rule', { var: 'ruleBtn', right: 20, top: 20 }),
  iconButton('arrowRound', { var: 'leftBtn', x: 76, bottom: 700, scaleX: -1 }),
  iconButton('arrowRound', { var: 'rightBtn', right: 20, bottom: 700 }),
  tabBar({ x: 36, width: 640, bottom: SHEET.bottom + SHEET.height - 4 }),
  node('Box', { var: 'sheetBox', ...SHEET }, [
    panel({ left: 0, right: 0, top: 0, bottom: 0, height: SHEET.height }),
    node('Box', { var: 'awardBox', x: 30, y: 34, width: 380, height: 104 }),
    node('Box', { var: 'limitBox', x: 30, y: 152, width: 380, height: 34 }),
    button({ var: 'buyBtn', x: 436, y: 66 }),
    node('Sprite', { var: 'boughtBox', x: 546, y: 104 }),
    list({ var: 'pointList', scroll: 'none', centerX: 200, y: 158, height: 36, repeatY: 1, spaceX: 12 }),
  ]),
]);
