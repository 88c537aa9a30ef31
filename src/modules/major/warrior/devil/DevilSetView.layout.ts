import { button, heading, iconButton, node, panel } from '@/component/layout';
import { FOOT, HEAD, SHEET } from './layoutParts';

/** Of the hero's name, over the ring. */
const NAME = 58;

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  // Its platform lies under the hero's feet.
  node('Image', { skin: 'ui/bg/devil_set_bg.jpg', x: 0, bottom: 44, width: 720, height: 1580 }),
  node('Box', { x: 14, width: 692, bottom: FOOT + 4, height: SHEET }, [
    panel({ x: 0, y: 0, width: 692, height: SHEET }),
    heading({ text: '魄晶升級', x: 0, y: 42, width: 692 }),
    node('Box', { var: 'stoneBox', left: 0, right: 0, y: 0, height: SHEET }, [
      node('Box', { var: 'itemBox', x: 30, y: 88, width: 104, height: 104 }),
      node('Box', { var: 'titleBox', x: 24, y: 200, width: 116, height: 56 }),
      node('Box', { var: 'attrBox', x: 162, y: 86, width: 500, height: 150 }),
      node('Box', { var: 'costBox', x: 410, y: 244, width: 220, height: 34 }),
    ]),
    node('Box', { var: 'hintBox', x: 60, y: 94, width: 572, height: 130 }),
    button({ var: 'replaceBtn', kind: 'secondary', label: '替換', x: 162, y: 284, width: 200, height: 70 }),
    button({ var: 'upgradeBtn', label: '升級', x: 410, y: 284, height: 70 }),
    button({ var: 'equipBtn', label: '裝備', x: 236, y: 262 }),
  ]),
  node('Sprite', { var: 'linkView', mouseEnabled: false }),
  // The plate of power hangs over the panel.
  node('Box', { var: 'showBox', left: 0, right: 0, top: HEAD + NAME, bottom: FOOT + SHEET }),
  node('Sprite', { var: 'ringView' }),
  node('Box', { var: 'nameBox', centerX: 0, top: HEAD + 14, width: 420, height: 46 }),
  node('Box', { var: 'chainBox', right: 18, top: HEAD + 14, width: 112, height: 134 }),
  iconButton('rule', { var: 'ruleBtn', left: 20, top: HEAD + 14 }),
]);
