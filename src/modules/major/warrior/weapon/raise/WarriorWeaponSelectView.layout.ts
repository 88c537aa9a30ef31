import { button, node, popupFrame, smallButton } from '@/component/layout';

export default popupFrame({ title: '選擇消耗神兵', mark: '兵', height: 860 }, [
  node('Box', { var: 'hintBox', x: 36, y: 62, width: 470, height: 40 }),
  smallButton({ var: 'pathBtn', kind: 'secondary', label: '去鍛造', x: 520, y: 56 }),
  node('Box', { var: 'gridBox', x: 24, y: 124, width: 624, height: 560 }),
  node('Box', { var: 'countBox', x: 36, y: 694, width: 600, height: 36 }),
  button({ var: 'oneKeyBtn', kind: 'secondary', label: '一鍵選擇', x: 96, y: 746 }),
  button({ var: 'yesBtn', label: '確定', x: 356, y: 746 }),
]);
