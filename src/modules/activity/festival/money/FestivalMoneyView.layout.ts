import { heading, node, scrollPanel, well } from '@/component/layout';
import { festivalPage } from '../festivalPage';

export default festivalPage(452, [
  heading({ text: '活動說明', x: 0, width: 692, y: 26 }),
  well({ x: 28, y: 70, width: 636, height: 190 }),
  node('Box', { var: 'dateBox', x: 48, y: 84, width: 596, height: 34 }),
  scrollPanel({ var: 'descPanel', x: 48, y: 124, width: 596, height: 124 }),
  node('Box', { var: 'awardBox', x: 28, y: 276, width: 636, height: 148 }),
]);
