import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '贈送菜肴', mark: '膳', height: 760 }, [
  node('Box', { var: 'gridBox', x: 24, y: 56, width: 624, height: 500 }),
  node('Box', { var: 'numBox', centerX: 0, y: 576, width: 360, height: 50 }),
  button({ var: 'cookBtn', label: '前往烹飪', kind: 'secondary', centerX: -130, y: 652 }),
  button({ var: 'sendBtn', label: '贈送', pays: true, centerX: 130, y: 652 }),
]);
