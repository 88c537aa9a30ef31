import { board, iconButton, list, node, panel, roundButton } from '@/component/layout';
import { FOOT, HEAD } from './layoutParts';

const PARTS = 286;
/** Brings the moon behind the suit on every stage. */
const MOON = -8;
const bottom = FOOT + 4;

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Image', { skin: 'ui/bg/artifact_bg.jpg', x: 0, centerY: MOON, width: 720, height: 1580 }),
  list({ var: 'suitList', scroll: 'x', centerX: 0, top: HEAD + 14, width: 664, height: 104, spaceX: 8, repeatY: 1 }),
  node('Box', { var: 'groupBox', x: 0, width: 720, top: HEAD + 176, bottom: bottom + PARTS + 190 }, [
    node('Image', { var: 'groupView', width: 420, height: 360, centerX: 0 }),
  ]),
  node('Box', { var: 'powerBox', centerX: 0, bottom: bottom + PARTS + 142, width: 0, height: 46 }),
  node('Image', { var: 'titleView', centerX: 0, top: HEAD + 132 }),
  iconButton('rule', { var: 'ruleBtn', left: 20, top: HEAD + 134 }),
  roundButton({ var: 'changeBtn', skin: 'ui/warrior/round_look.png', label: '外觀', right: 20, top: HEAD + 134 }),
  node('Box', { var: 'boxView', x: 14, width: 692, bottom: bottom + PARTS + 8, height: 124 }, [
    board({ x: 0, y: 0, width: 692, height: 58 }),
    board({ x: 0, y: 66, width: 692, height: 58 }),
    node('Box', { var: 'advertiseBg', x: 18, y: 0, width: 540, height: 58 }),
    node('Box', { var: 'advertiseFcBg', x: 18, y: 66, width: 540, height: 58 }),
    node('Sprite', { var: 'stampView' }),
  ]),
  node('Box', { x: 14, width: 692, bottom, height: PARTS }, [
    panel({ x: 0, y: 0, width: 692, height: PARTS }),
    list({ var: 'artifactList', scroll: 'none', centerX: 0, y: 22, width: 652, height: 248, spaceX: 4, repeatY: 1 }),
  ]),
]);
