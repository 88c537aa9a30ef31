import { activityPage, emptyNote, list } from '@/component/layout';

export default activityPage({ height: 716 }, [
  list({ var: 'listView', x: 24, y: 26, width: 644, height: 664, spaceY: 10, margin: '2,2,2,2' }),
  emptyNote({ text: '本階段沒有任務', centerX: 0, y: 240 }),
]);
