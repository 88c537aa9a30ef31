import { gold, iconButton, node, panel, roundButton, scrollPanel, title, veil } from '@/component/layout';
import { eventBoard, TABS } from '../festivalPage';

const PANEL = { bottom: TABS + 12, height: 300 };
const FOOT = PANEL.bottom + PANEL.height;

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/festival/fortune.jpg', left: 0, bottom: 0 }),
  node('Sprite', { var: 'fireWorkSp' }),
  node('Sprite', { var: 'titleSp', x: 360, y: 60 }),
  eventBoard('祈福抽籤'),
  node('Box', { var: 'countBg', x: 16, y: 30, width: 190, height: 40 }),
  iconButton('rule', { var: 'ruleBtn', right: 20, y: 20 }),
  roundButton({ var: 'questBtn', skin: 'ui/festival/entry_scroll.png', label: '任務', right: 16, top: 104 }),
  veil({ centerX: 0, y: 142, width: 440, height: 134 }),
  node('Box', { var: 'timeTextBg', centerX: 0, y: 150, width: 408, height: 40 }),
  title({ var: 'downTimeLabel', fontSize: 64, color: gold[100], stroke: 6, centerX: 0, y: 192, height: 80 }),
  node('Box', { var: 'poolBox', x: 14, bottom: FOOT + 16, width: 692, height: 330 }),
  node('Box', { var: 'logBg', x: 14, ...PANEL, width: 692 }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL.height }),
    node('Box', { var: 'logTitleBox', x: 100, y: 18, width: 492, height: 40 }),
    iconButton('arrowRound', { var: 'leftBtn', x: 72, y: 12, scaleX: -1 }),
    iconButton('arrowRound', { var: 'rightBtn', x: 620, y: 12 }),
    scrollPanel({ var: 'logPanel', x: 36, y: 76, width: 620, height: 200 }, [node('Sprite', { var: 'logSp' })]),
  ]),
]);
