import { backButton, bottomBar, iconButton, node, panel, scrollPanel, smallButton, title } from '@/component/layout';
import { gold, ink } from '@/component/layout/tokens';

/** The ring takes the room above the panel with the payments. */
export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/recharge_lottery_bg.jpg', centerX: 0, centerY: 0, width: 720, height: 1580 }),
  title({
    var: 'titleLabel',
    text: '儲值轉盤',
    centerX: 0,
    y: 30,
    height: 78,
    fontSize: 60,
    color: gold[100],
    stroke: 9,
    strokeColor: ink[900],
  }),
  iconButton('rule', { var: 'ruleBtn', right: 20, top: 20 }),
  node('Box', { var: 'timeBox', centerX: 0, y: 132, width: 0, height: 0 }),
  node('Box', { left: 0, right: 0, top: 150, bottom: 442 }, [
    node('Box', { var: 'ringBox', centerX: 0, centerY: 0, width: 660, height: 660 }, [
      node('Image', { skin: 'ui/bg/recharge_ring.png', x: 0, y: 0, width: 660, height: 660 }),
    ]),
  ]),
  node('Box', { var: 'infoBox', x: 14, width: 692, bottom: 122, height: 310 }, [
    panel({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'moneyBox', x: 30, y: 20, width: 400, height: 50 }),
    smallButton({ var: 'rechargeBtn', label: '前往儲值', right: 26, y: 20, width: 150, height: 54 }),
    scrollPanel({ var: 'countPanel', scroll: 'x', x: 24, y: 92, width: 644, height: 140 }),
    node('Box', { var: 'hintBox', x: 30, y: 246, width: 632, height: 40 }),
  ]),
  node('Box', { var: 'barBox', left: 0, right: 0, bottom: 0, height: 106 }, [bottomBar([backButton()])]),
]);
