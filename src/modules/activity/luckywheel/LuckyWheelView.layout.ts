import { backButton, bottomBar, button, checkBox, iconButton, node, title, veil } from '@/component/layout';
import { gold, ink, onDark } from '@/component/layout/tokens';

const side = <const Var extends string>(
  name: Var,
  text: string,
  icon: string,
  place: { left?: number; right?: number },
) =>
  node('Box', { var: name, width: 96, height: 112, bottom: 400, ...place }, [
    node('Image', { skin: icon, x: 4, y: 0, width: 88, height: 88 }),
    title({ text, centerX: 0, y: 80, height: 30, fontSize: 22, color: gold[100], stroke: 4, strokeColor: ink[900] }),
  ]);

/** The wheel stands a little above the middle; what turns it keeps to the foot. */
export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/lucky_wheel_bg.jpg', centerX: 0, centerY: 0, width: 720, height: 1580 }),
  title({
    var: 'titleLabel',
    text: '幸運輪',
    centerX: 0,
    y: 34,
    height: 84,
    fontSize: 66,
    color: gold[100],
    stroke: 9,
    strokeColor: ink[900],
  }),
  node('Box', { var: 'timeBox', centerX: 0, y: 142, width: 0, height: 0 }),
  iconButton('rule', { var: 'ruleBtn', right: 20, top: 20 }),
  node('Box', { var: 'wheelBox', centerX: 0, centerY: -108, width: 660, height: 660 }),
  side('acquireBtn', '每日任務', 'ui/luckywheel/quests.png', { left: 14 }),
  side('giftBtn', '輪盤禮包', 'ui/luckywheel/gifts.png', { right: 14 }),
  veil({ left: 60, right: 60, bottom: 336, height: 44 }),
  node('Box', { var: 'countBox', left: 70, right: 70, bottom: 336, height: 44 }),
  node('Box', { var: 'keyBox', x: 60, bottom: 282, width: 176, height: 40 }),
  checkBox({ var: 'skipBox', label: '跳過動畫', labelColors: onDark.text, right: 64, bottom: 284 }),
  node('Box', { var: 'onceCostBox', x: 100, bottom: 226, width: 220, height: 40 }),
  node('Box', { var: 'fiveCostBox', x: 400, bottom: 226, width: 220, height: 40 }),
  button({ var: 'btnOnce', kind: 'secondary', label: '轉動1次', pays: true, x: 100, bottom: 138 }),
  button({ var: 'btnFiveTimes', label: '轉動5次', pays: true, x: 400, bottom: 138 }),
  node('Box', { var: 'barBox', left: 0, right: 0, bottom: 0, height: 106 }, [bottomBar([backButton()])]),
]);
