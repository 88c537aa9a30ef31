import { activityScreen, emptyNote, list } from '@/component/layout';

export default activityScreen({ height: 830 }, [
  list({ var: 'itemList', x: 24, y: 24, width: 644, height: 782, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無商品', centerX: 0, centerY: 0 }),
]);
