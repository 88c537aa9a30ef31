import { button, heading, node, smallButton } from '@/component/layout';

export default node('View', { width: 692, height: 340 }, [
  node('Box', { var: 'barBg', x: 32, y: 54, width: 470, height: 26 }),
  button({ var: 'upgradeBtn', label: '升級', x: 520, y: 34, width: 144, height: 66 }),
  node('Box', { var: 'attrBox', x: 32, y: 96, width: 470, height: 76 }),
  smallButton({ var: 'detailBtn', kind: 'secondary', label: '屬性詳情', x: 520, y: 116, width: 144 }),
  heading({ text: '進 階', x: 0, width: 692, y: 182 }),
  node('Box', { var: 'markBox', x: 516, y: 176 }),
  node('Box', { var: 'skillBox', x: 28, y: 226, width: 636, height: 90 }),
]);
