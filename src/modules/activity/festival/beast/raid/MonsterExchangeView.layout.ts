import { activityPage, emptyNote, node, well } from '@/component/layout';

export default activityPage({ height: 512 }, [
  well({ x: 16, y: 16, width: 660, height: 480 }),
  node('Box', { var: 'shelfBox', x: 18, y: 18, width: 656, height: 476 }),
  emptyNote({ text: '暫無商品', centerX: 0, centerY: 0 }),
]);
