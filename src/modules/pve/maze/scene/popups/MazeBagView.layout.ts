import { heading, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '迷宮行囊', mark: '囊', height: 950 }, [
  heading({ text: '已獲得道具', x: 0, y: 52, width: 672 }),
  node('Box', { var: 'ruleBox', x: 40, y: 100, width: 592, height: 100 }),
  node('Box', { var: 'gridBox', x: 20, y: 214, width: 632, height: 708 }),
]);
