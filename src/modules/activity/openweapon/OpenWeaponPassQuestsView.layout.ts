import { emptyNote, list, node, well } from '@/component/layout';

export default node('View', { width: 644, height: 708 }, [
  well({ x: 0, y: 0, width: 644, height: 708 }),
  list({ var: 'questsList', x: 8, y: 10, width: 628, height: 690, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無任務', centerX: 0, y: 240 }),
]);
