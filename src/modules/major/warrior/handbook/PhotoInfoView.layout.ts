import { button, label, node, onPaper, roundButton, title } from '@/component/layout';
import { FOOT, paperBox } from '../layoutParts';

const action = { x: 478, bottom: 12 };

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Box', { var: 'showBox', left: 0, right: 0, top: 84, bottom: 380 }),
  node('Box', { var: 'controlBox', left: 0, right: 0, top: 0, bottom: 0 }, [
    node('Box', { var: 'markBox', x: 604, y: 118 }),
    roundButton({ var: 'propertyBtn', skin: 'ui/warrior/round_bonus.png', label: '總加成', x: 618, y: 186 }),
    roundButton({ var: 'hideBtn', skin: 'ui/warrior/round_hide.png', label: '賞圖', x: 618, y: 290 }),
    paperBox({ height: 270 }, [
      node('Sprite', { var: 'nameLink', x: 36, y: 18 }),
      node('Sprite', { var: 'stepView', x: 330, y: 46 }),
      title({ var: 'orderLabel', color: onPaper.number, align: 'right', right: 36, y: 26, height: 40 }),
      label({ text: '全體夥伴加成', color: onPaper.soft, x: 36, y: 82, height: 32 }),
      node('Box', { var: 'attrBox', x: 36, y: 118, width: 620 }),
      label({ var: 'hintLabel', color: onPaper.warn, centerX: 0, y: 212, height: 34 }),
      node('Sprite', { var: 'fullOrderBg', x: 580, y: 200 }),
    ]),
    node('Box', { left: 0, right: 0, bottom: 0, height: FOOT }, [
      button({ var: 'pathBtn', kind: 'secondary', label: '前往升星', x: 242, bottom: 12 }),
      button({ var: 'upgradeBtn', ...action }),
      button({ var: 'getBtn', label: '獲取', ...action }),
    ]),
  ]),
]);
