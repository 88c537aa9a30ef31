import { button, label, node, onPaper } from '@/component/layout';
import { bedsPage } from './bedsPage';

export default bedsPage({ title: '守護獸升星', mark: '星', height: 720 }, [
  node('Box', { var: 'attrBox', x: 26, y: 18, width: 640, height: 144 }),
  node('Sprite', { var: 'consumeBox', x: 110, y: 168 }),
  button({ var: 'starUpBtn', label: '升 星', pays: true, x: 360, y: 182 }),
  label({ var: 'topLabel', text: '已達最高星級', fontSize: 26, color: onPaper.soft, centerX: 0, y: 200, height: 50 }),
  node('Box', { var: 'gridBox', x: 26, y: 294, width: 640, height: 380 }),
  node('Box', { var: 'countBox', right: 30, bottom: 10, width: 300, height: 34 }),
]);
