import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '我的魚簍', mark: '漁', height: 880 }, [
  node('Box', { var: 'countBox', x: 36, y: 50, width: 600, height: 40 }),
  node('Box', { var: 'gridBox', x: 28, y: 96, width: 616, height: 660 }),
  button({ var: 'saleBtn', label: '出售', centerX: 0, y: 774 }),
]);
