import { emptyNote, list, node, tabBar, well } from '@/component/layout';

export default node('View', { width: 644, height: 708 }, [
  well({ x: 0, y: 60, width: 644, height: 648 }),
  tabBar({ x: 12, y: 0, width: 620 }),
  list({ var: 'questsList', x: 8, y: 70, width: 628, height: 630, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無任務', centerX: 0, y: 240 }),
]);
