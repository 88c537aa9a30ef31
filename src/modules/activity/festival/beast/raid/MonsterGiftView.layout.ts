import { activityPage, emptyNote, node } from '@/component/layout';

export default activityPage({ height: 826 }, [
  node('Box', { var: 'itemList', x: 0, y: 14, width: 692, height: 798 }),
  emptyNote({ text: '暫無禮包', centerX: 0, centerY: 0 }),
]);
