import { button, heading, node, onPaper, popupFrame, roundButton, skin, title, well } from '@/component/layout';
import { smithy } from './layoutParts';

export default popupFrame({ title: '裝備詳情', mark: '裝', height: 920 }, [
  smithy(58),
  roundButton({ var: 'devilBtn', skin: 'ui/warrior/round_stone.png', label: '魄晶', x: 556, y: 70 }),
  node('Box', { var: 'fcBox', x: 336, y: 308 }),
  node('Box', { var: 'attrBox', x: 56, y: 368, width: 560, height: 96 }),
  node('Box', { var: 'innerDesc', x: 56, y: 470, width: 560, height: 36 }),
  heading({ text: '鍛 造', x: 0, width: 672, y: 522 }),
  well({ x: 24, y: 566, width: 624, height: 208 }),
  node('Box', { var: 'innerForge', x: 24, y: 566, width: 624, height: 208 }, [
    node('Box', { var: 'fromBox', x: 36, y: 22 }),
    skin('riseArrow', { x: 140, y: 55 }),
    node('Box', { var: 'toBox', x: 186, y: 22 }),
    node('Box', { var: 'materialList', x: 312, y: 22, width: 300 }),
    node('Box', { var: 'gainBox', x: 24, y: 158, width: 576, height: 34 }),
  ]),
  title({ var: 'topLabel', text: '已是最高品階，無需再鍛造', color: onPaper.soft, centerX: 0, y: 650, height: 40 }),
  button({ var: 'replaceBtn', kind: 'secondary', label: '替換', x: 36, y: 800, width: 188 }),
  button({ var: 'strengthenBtn', kind: 'secondary', label: '強化', x: 242, y: 800, width: 188 }),
  button({ var: 'forgeBtn', label: '鍛造', pays: true, x: 448, y: 800, width: 188 }),
]);
