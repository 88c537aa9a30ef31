/*
 * Places the line with the sum above the list of rebates.
 */
import { activityPage, list, node } from '@/component/layout';

export default activityPage({ height: 790 }, [
  node('Box', { var: 'sumBox', x: 34, y: 22, width: 620, height: 46 }),
  list({ var: 'listView', x: 24, y: 76, width: 644, height: 692, spaceY: 8, margin: '2,2,2,2' }),
]);
