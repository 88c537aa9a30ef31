import { button, heading, iconButton, node, smallButton } from '@/component/layout';
import { altarPage } from './layoutParts';

export default altarPage(690, [
  node('Box', { var: 'attrBox', x: 86, y: 52 }),
  heading({ text: '神鑄屬性', x: 0, width: 692, y: 166 }),
  iconButton('rule', { var: 'ruleBtn', x: 584, y: 152 }),
  node('Box', { var: 'skillBox', x: 56, y: 216 }),
  heading({ text: '所需材料', x: 0, width: 692, y: 372 }),
  smallButton({ var: 'offerBtn', kind: 'secondary', label: '上次結果', x: 496, y: 450, width: 140 }),
  node('Box', { var: 'costBox', x: 46, y: 426 }),
  button({ var: 'forgeBtn', label: '神鑄', pays: true, centerX: 0, y: 584 }),
  button({ var: 'resetBtn', kind: 'secondary', label: '回退', x: 96, y: 584 }),
  button({ var: 'washBtn', label: '洗煉', pays: true, x: 376, y: 584 }),
]);
