import {
  backButton,
  board,
  bottomBar,
  gold,
  iconButton,
  node,
  plate,
  roundButton,
  title,
  titleBar,
} from '@/component/layout';

const [HEAD, FOOT, BAND] = [84, 106, 150];

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/mirage_sky.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Image', { var: 'cloud1', skin: 'ui/bg/trial_cloud_1.png', x: 60, top: 300, alpha: 0.3, mouseEnabled: false }),
  node('Image', { var: 'cloud2', skin: 'ui/bg/trial_cloud_2.png', x: 420, top: 560, alpha: 0.3, mouseEnabled: false }),
  node('Sprite', { var: 'pointBox' }),
  node('Box', { centerX: 0, top: HEAD + 18, width: 220, height: 60 }, [
    plate({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'stageLabel', fontSize: 34, color: gold[100], centerX: 0, height: 58 }),
  ]),
  iconButton('rule', { var: 'ruleBtn', x: 18, top: HEAD + 18 }),
  roundButton({ var: 'resetBtn', skin: 'ui/trial/round_hourglass.png', label: '重置', right: 14, top: HEAD + 14 }),
  roundButton({ var: 'doubleAwardBtn', skin: 'ui/trial/round_box.png', label: '雙倍', right: 14, top: HEAD + 118 }),
  roundButton({ var: 'topBtn', skin: 'ui/trial/round_podium.png', label: '排行', x: 12, top: HEAD + 84 }),
  node('Box', { left: 0, right: 0, bottom: FOOT, height: BAND }, [
    board({ left: 8, right: 8, top: 0, bottom: 4 }),
    node('Sprite', { var: 'awardBox', x: 36, y: 18 }),
  ]),
  titleBar({ title: '須臾幻境', mark: '幻' }),
  bottomBar([backButton()]),
]);
