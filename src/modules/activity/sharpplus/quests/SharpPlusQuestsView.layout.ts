import { activityScreen, emptyNote, list } from '@/component/layout';

export default activityScreen({ height: 760 }, [
  list({ var: 'questsList', x: 24, y: 24, width: 644, height: 712, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無任務', centerX: 0, centerY: 0 }),
]);
