import { button, label, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '贈送餃子', mark: '燈', height: 600 }, [
  label({ var: 'guestLabel', color: onPaper.soft, centerX: 0, y: 60, height: 44 }),
  node('Box', { var: 'gridBox', x: 24, y: 112, width: 624, height: 354 }),
  button({ var: 'okBtn', label: '贈送', centerX: 0, y: 490 }),
]);
