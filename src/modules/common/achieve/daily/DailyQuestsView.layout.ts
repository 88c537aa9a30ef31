/*
 * Leaves the top 134 pixels to the vitality boxes and starts the list below them at 146.
 */
import { activityPage, emptyNote, list, node } from '@/component/layout';

export default activityPage({ height: 860 }, [
  node('Box', { var: 'vitalityBox', x: 30, y: 24, width: 632, height: 110 }),
  list({ var: 'questsList', x: 24, y: 146, width: 644, height: 690, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無任務', centerX: 0, y: 320 }),
]);
