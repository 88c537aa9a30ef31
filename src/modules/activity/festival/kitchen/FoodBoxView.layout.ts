import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '食盒', mark: '膳', height: 816 }, [
  node('Box', { var: 'gridBox', x: 24, y: 56, width: 624, height: 636 }),
  button({ var: 'sendBtn', label: '前往贈送', centerX: 0, y: 712 }),
]);
