import { emptyNote, list, node } from '@/component/layout';

export default node('View', { width: 720 }, [
  list({ var: 'recordList', x: 28, top: 108, bottom: 126, width: 664, spaceY: 14 }),
  emptyNote({ text: '尚未參與競猜', centerX: 0, top: 420 }),
]);
