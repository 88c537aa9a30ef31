import { board, button, iconButton, node, smallButton, title } from '@/component/layout';
import { gold, ink } from '@/component/layout/tokens';

/** The lanterns hang between the title and the strip above the button. */
export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/merge_lottery.jpg', left: 0, bottom: 0 }),
  title({
    text: '合服抽獎',
    centerX: 0,
    y: 28,
    height: 78,
    fontSize: 60,
    color: gold[100],
    stroke: 9,
    strokeColor: ink[900],
  }),
  iconButton('rule', { var: 'ruleBtn', right: 20, top: 20 }),
  node('Box', { var: 'timeBox', centerX: 0, y: 130, width: 0, height: 0 }),
  node('Box', { left: 0, right: 0, top: 150, bottom: 306 }, [
    node('Box', { var: 'contentView', centerX: 0, centerY: 0, width: 720, height: 760 }),
  ]),
  node('Box', { centerX: 0, width: 600, height: 70, bottom: 226 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'descView', x: 24, y: 10, width: 410, height: 50 }),
    smallButton({ var: 'pathBtn', label: '獲取活躍', right: 20, y: 10, width: 136, height: 46 }),
  ]),
  button({ var: 'lotteryBtn', label: '抽取花燈', pays: true, centerX: 0, width: 280, bottom: 134 }),
]);
