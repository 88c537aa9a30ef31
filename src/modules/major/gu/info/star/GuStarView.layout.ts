import { button, node, onPaper, title } from '@/component/layout';
import { guPage, pageHead } from '../../layoutParts';

export default guPage(510, [
  ...pageHead('升星'),
  node('Box', { var: 'rowsBox', x: 34, y: 104 }),
  node('Box', { var: 'costBox', x: 40, y: 376, width: 360, height: 118 }),
  button({ var: 'starBtn', label: '升星', pays: true, x: 436, y: 390 }),
  title({ var: 'maxLabel', text: '已達最高星級', color: onPaper.warn, centerX: 0, y: 404, height: 40 }),
]);
