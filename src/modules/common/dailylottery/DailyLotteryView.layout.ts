import { backButton, bottomBar, button, iconButton, node, panel, title } from '@/component/layout';
import { gold, ink } from '@/component/layout/tokens';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/daily_lottery_bg.jpg', centerX: 0, centerY: 0, width: 720, height: 1580 }),
  title({
    text: '每日抽獎',
    centerX: 0,
    y: 22,
    height: 76,
    fontSize: 56,
    color: gold[100],
    stroke: 9,
    strokeColor: ink[900],
  }),
  iconButton('rule', { var: 'ruleBtn', right: 22, y: 32 }),
  node('Box', { left: 0, right: 0, top: 96, bottom: 302 }, [
    node('Box', { var: 'ringBox', centerX: 0, centerY: 0, width: 712, height: 712 }, [
      node('Image', { skin: 'ui/bg/daily_lottery_ring.png', x: 0, y: 0, width: 712, height: 712 }),
      node('Box', { var: 'timeBox', centerX: 0, y: 206, width: 0, height: 0 }),
      node('Image', { skin: 'ui/dailylottery/cat.png', centerX: 0, y: 222, width: 220, height: 200 }),
      node('Box', { var: 'countBox', centerX: 0, y: 420, width: 380, height: 40 }),
      button({ var: 'lotteryBtn', label: '抽獎', pays: true, centerX: 0, y: 468, width: 260 }),
    ]),
  ]),
  node('Box', { var: 'infoBox', x: 14, width: 692, bottom: 122, height: 170 }, [
    panel({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'barBox', x: 28, y: 32, width: 636, height: 112 }),
  ]),
  bottomBar([backButton()]),
]);
