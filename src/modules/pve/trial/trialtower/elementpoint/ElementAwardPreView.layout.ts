import { emptyNote, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '大獎預覽', mark: '靈', height: 420 }, [
  list({ var: 'awardList', x: 22, y: 56, width: 628, height: 336, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '沒有大獎', centerX: 0, y: 80 }),
]);
