import { emptyNote, gold, ink, list, node, panel, title } from '@/component/layout';
import { columnTitles } from '../columnTitles';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'clan/bg/rank.jpg' }),
  title({ text: '群山爭峰', fontSize: 60, color: gold[100], stroke: 6, strokeColor: ink[900], x: 34, y: 200 }),
  panel({ left: 14, right: 14, top: 340, bottom: 122 }),
  columnTitles(358, { 排名: 48, 仙盟: 240, 人數: 454, 戰力: 580 }),
  node('Box', { left: 32, right: 32, top: 412, bottom: 246 }, [
    list({ var: 'listView', left: 0, right: 0, top: 0, bottom: 0, margin: '2,2,2,2', spaceY: 8 }),
    emptyNote({ text: '暫無排行', centerX: 0, centerY: 0 }),
  ]),
  node('Box', { var: 'ownBox', x: 34, bottom: 144, width: 652, height: 88 }),
]);
