import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '打造預覽', mark: '兵', height: 800 }, [
  node('Box', { var: 'gridBox', x: 24, y: 56, width: 624, height: 560 }),
  node('Box', { var: 'textBox', x: 36, y: 628, width: 600, height: 40 }),
  button({ var: 'okBtn', label: '確定', centerX: 0, y: 690 }),
]);
