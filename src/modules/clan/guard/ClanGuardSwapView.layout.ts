import { button, iconButton, node, panel, skin, titleBar } from '@/component/layout';

const CELL = 168;

export default node('View', { width: 720 }, [
  skin('page', { left: 0, right: 0, top: 0, bottom: 0 }),
  titleBar({ title: '經驗轉換', mark: '換' }, [iconButton('rule', { var: 'ruleBtn', right: 20, y: 8 })]),
  skin('disc', { x: 66, y: 120, width: 248, height: 248 }),
  skin('disc', { x: 406, y: 120, width: 248, height: 248 }),
  node('Sprite', { var: 'cellBg', x: 190, y: 244, width: CELL, height: CELL }),
  node('Sprite', { var: 'targetCellBg', x: 530, y: 244, width: CELL, height: CELL }),
  skin('riseArrow', { centerX: 0, y: 226 }),
  node('Box', { var: 'resultBg', x: 60, y: 382, width: 600, height: 44, mouseEnabled: false }),
  node('Box', { var: 'costBox', x: 0, y: 438, width: 720, height: 40 }),
  button({ var: 'swapBtn', label: '經驗轉換', centerX: 0, y: 486 }),
  node('Box', { x: 14, top: 586, bottom: 122, width: 692 }, [
    panel({ x: 0, top: 0, bottom: 0, width: 692 }),
    node('Box', { var: 'gridBox', x: 26, top: 22, bottom: 20, width: 640 }),
  ]),
]);
