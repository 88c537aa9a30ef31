import { button, node } from '@/component/layout';
import { bedsPage } from './bedsPage';

export default bedsPage({ title: '經驗轉換', mark: '換', height: 640 }, [
  node('Box', { var: 'costBox', x: 130, y: 40, width: 150, height: 40 }),
  button({ var: 'swapBtn', label: '經驗轉換', x: 290, y: 22 }),
  node('Box', { var: 'gridBox', x: 26, y: 118, width: 640, height: 500 }),
]);
