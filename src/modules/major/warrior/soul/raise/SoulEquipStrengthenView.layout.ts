import { button, checkBox, emptyNote, list, node, well } from '@/component/layout';
import { altarPage } from './layoutParts';

export default altarPage(690, [
  node('Box', { var: 'barBox', x: 36, y: 50 }),
  node('Box', { var: 'attrBox', x: 40, y: 90 }),
  node('Box', { var: 'secondBox', x: 40, y: 134 }),
  well({ x: 26, y: 190, width: 640, height: 330 }),
  list({ var: 'consumeList', x: 41, y: 194, width: 610, height: 322, repeatX: 5 }),
  emptyNote({ text: '', centerX: 0, y: 226 }),
  node('Box', { var: 'spareBox', x: 96, y: 528, width: 500, height: 48 }, [
    checkBox({ var: 'selectBox', x: 4, y: 10, mouseEnabled: false }),
    node('Box', { var: 'spareText', x: 46, y: 6, width: 450, height: 36 }),
  ]),
  button({ var: 'fillBtn', kind: 'secondary', label: '一鍵添加', x: 96, y: 584 }),
  button({ var: 'strengthenBtn', label: '強化', pays: 'each', x: 376, y: 584 }),
]);
