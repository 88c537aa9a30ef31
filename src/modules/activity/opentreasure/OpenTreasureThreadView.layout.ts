import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '線索', width: 600, height: 460 }, [
  node('Image', { skin: 'ui/opentreasure/accepted.png', centerX: 0, y: 44, width: 104, height: 104 }),
  node('Box', { var: 'textBox', x: 40, y: 166, width: 520, height: 150 }),
  button({ var: 'pathBtn', label: '前往調查', centerX: 0, y: 344 }),
]);
