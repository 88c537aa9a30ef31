import { board, button, iconButton, node, skin } from '@/component/layout';

/** Where the paper begins, under the painted window. */
const PAPER = 586;
const returns = { x: 14, y: 446, width: 692, height: 128 };

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Image', { skin: 'ui/bg/weapon_forge_bg_2.jpg', x: 0, y: -384, width: 720, height: 1580 }),
  skin('page', { left: 0, right: 0, top: PAPER, bottom: 0 }),
  node('Sprite', { var: 'showBox', x: 360, y: 266 }),
  node('Box', { var: 'bannerBox', x: 26, y: 104 }),
  board(returns),
  node('Box', { var: 'awardBox', x: returns.x + 24, y: returns.y + 20, width: 410, height: 88 }),
  node('Box', { var: 'textView', x: returns.x + 20, y: returns.y + 16, width: 420, height: 96 }),
  button({ var: 'btnResolve', label: '分解', x: 466, y: returns.y + 24 }),
  node('Box', { var: 'filterBox', x: 26, y: PAPER + 16 }),
  iconButton('rule', { var: 'ruleBtn', right: 24, y: PAPER + 16 }),
  node('Box', { var: 'gridBox', x: 20, width: 680, top: PAPER + 84, bottom: 118 }),
]);
