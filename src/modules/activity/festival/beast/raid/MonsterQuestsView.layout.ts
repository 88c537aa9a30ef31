import { activityPage, emptyNote, list } from '@/component/layout';

export default activityPage({ height: 400 }, [
  list({ var: 'questsList', x: 24, y: 24, width: 644, height: 352, spaceY: 10, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無任務', centerX: 0, centerY: 0 }),
]);
