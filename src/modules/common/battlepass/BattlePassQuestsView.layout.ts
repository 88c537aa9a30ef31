import { emptyNote, list, node, tabBar, well } from '@/component/layout';

export default node('View', { width: 644, height: 708 }, [
  tabBar({ x: 12, y: 0, width: 620 }),
  node('Box', { var: 'questsBox', left: 0, right: 0, top: 60, bottom: 0 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
    list({ var: 'questsList', left: 8, right: 8, top: 10, bottom: 8, spaceY: 8, margin: '2,2,2,2' }),
    emptyNote({ text: '暫無任務', centerX: 0, y: 180 }),
  ]),
]);
