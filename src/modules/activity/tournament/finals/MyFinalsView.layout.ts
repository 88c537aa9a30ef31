import { emptyNote, list, node, popupFrame, tabBar } from '@/component/layout';

export default popupFrame({ title: '我的決賽', mark: '決', height: 960 }, [
  tabBar({ x: 36, y: 54, width: 420 }),
  node('Box', { x: 22, width: 628, top: 124, bottom: 32 }, [
    list({ var: 'recordList', left: 0, right: 0, top: 0, bottom: 0, spaceY: 8, margin: '2,2,2,2' }),
    list({ var: 'awardList', left: 0, right: 0, top: 0, bottom: 0, spaceY: 8, margin: '2,2,2,2' }),
    emptyNote({ text: '暫無決賽戰績', centerX: 0, centerY: -20 }),
  ]),
]);
