import { button, heading, label, node, onPaper, panel, skin } from '@/component/layout';
import { FOOT } from '../layoutParts';

const SHEET = 350;
export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  // Its parts stand on the altar in the painting, and grow with that on a tall stage.
  node('Sprite', { var: 'hallView' }, [
    node('Image', { skin: 'ui/bg/devil_forge_bg.jpg', x: -360, y: -1042, width: 720, height: 1580 }),
    node('Sprite', { var: 'glowView', y: -312, mouseEnabled: false }),
    node('Box', { var: 'targetBox', x: -72, y: -384, width: 144, height: 144 }),
    node('Box', { var: 'targetNameBox', x: -200, y: -440, width: 400, height: 44 }),
    skin('riseArrow', { var: 'arrowImg', x: 0, y: -184, rotation: -90, anchorX: 0.5, anchorY: 0.5 }),
    node('Box', { var: 'stoneBox', x: -66, y: -132, width: 132, height: 132, mouseEnabled: true }),
    node('Box', { var: 'leftBox', x: -268, y: -160, width: 104, height: 134 }),
    node('Box', { var: 'rightBox', x: 164, y: -160, width: 104, height: 134 }),
  ]),
  node('Box', { x: 14, width: 692, bottom: FOOT + 4, height: SHEET }, [
    panel({ x: 0, y: 0, width: 692, height: SHEET }),
    heading({ text: '魄晶合成', x: 0, y: 28, width: 692 }),
    node('Box', { var: 'compareBox', x: 28, y: 68, width: 636, height: 36 }),
    node('Box', { var: 'propBox', x: 50, y: 112, width: 600, height: 110 }),
    node('Box', { var: 'extraBox', x: 402, y: 222, width: 220, height: 34 }),
    label({ var: 'remindLabel', text: '放入一顆橙色魄晶，合成更高一階', fontSize: 26, centerX: 0, y: 104, height: 40 }),
    label({
      var: 'extraLabel',
      text: '等級保留不變，正在佩戴的魄晶也能合成',
      color: onPaper.soft,
      centerX: 0,
      y: 150,
      height: 36,
    }),
    button({ var: 'switchBtn', kind: 'secondary', label: '更換', x: 154, y: 260, width: 200, height: 70 }),
    button({ var: 'forgeBtn', label: '合成', pays: true, x: 402, y: 260, height: 70 }),
    button({ var: 'selectBtn', label: '選擇魄晶', x: 236, y: 226 }),
  ]),
]);
