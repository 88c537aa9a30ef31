import { emptyNote, list, node, well } from '@/component/layout';

export default node('View', {}, [
  well({ left: 0, right: 0, top: 0, bottom: 0 }),
  list({ var: 'exchangeList', left: 8, right: 8, top: 10, bottom: 8, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無商品', centerX: 0, y: 280 }),
]);
