import { button, heading, node, popupFrame, skin } from '@/component/layout';

export default popupFrame({ title: '修復', mark: '古', height: 860 }, [
  node('Box', { var: 'cardBox', x: 92, y: 56, width: 190, height: 276 }),
  skin('riseArrow', { x: 322, y: 180 }),
  node('Box', { var: 'nextBox', x: 390, y: 56, width: 190, height: 276 }),
  node('Box', { var: 'expBox', x: 36, y: 344, width: 600, height: 36 }),
  node('Box', { var: 'rowsBox', x: 36, y: 392, width: 600, height: 150 }),
  heading({ text: '修復材料', fontSize: 24, x: 36, y: 560, width: 600 }),
  node('Box', { var: 'costBox', x: 36, y: 604, width: 600, height: 120 }),
  button({ var: 'returnBtn', kind: 'secondary', label: '返回', x: 96, bottom: 36 }),
  button({ var: 'repairBtn', label: '修復', pays: true, x: 356, bottom: 36 }),
]);
