import { activityScreen, emptyNote, label, list, node, onPaper, title, well } from '@/component/layout';

export default activityScreen({ height: 800 }, [
  label({
    text: '今日天降異象，在以下位置出現珍奇玄鐵，據說收集此物可得神兵異寶！',
    color: onPaper.text,
    x: 30,
    y: 18,
    width: 632,
    height: 64,
    fontSize: 24,
    leading: 6,
    wordWrap: true,
  }),
  node('Box', { var: 'countBox', x: 30, y: 92, width: 300, height: 36 }),
  node('Box', { var: 'restBox', right: 30, y: 92, width: 320, height: 36 }),
  list({ var: 'sceneList', x: 15, y: 134, width: 662, height: 266, repeatX: 3, spaceX: 4, spaceY: 8 }),
  title({ text: '今日挖掘記錄', centerX: 0, y: 408, height: 40, fontSize: 26 }),
  well({ x: 15, y: 452, width: 662, height: 332 }),
  list({ var: 'recordList', x: 21, y: 458, width: 650, height: 320, spaceY: 2 }),
  emptyNote({ text: '今日還沒有挖到玄鐵', centerX: 0, y: 540 }),
]);
