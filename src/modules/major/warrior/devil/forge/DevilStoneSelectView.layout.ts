import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '選擇魄晶', mark: '魄', height: 860 }, [
  node('Box', { var: 'gridBox', x: 24, y: 60, width: 624, height: 670 }),
  button({ var: 'pathBtn', kind: 'secondary', label: '前往幻境', centerX: 0, y: 752 }),
]);
