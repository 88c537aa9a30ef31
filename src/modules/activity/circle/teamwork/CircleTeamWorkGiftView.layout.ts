import { activityScreen, emptyNote, node } from '@/component/layout';

export default activityScreen({ height: 796 }, [
  node('Box', { var: 'giftBox', x: 0, y: 12, width: 692, height: 772 }),
  emptyNote({ text: '暫無禮包', centerX: 0, centerY: 0, visible: false }),
]);
