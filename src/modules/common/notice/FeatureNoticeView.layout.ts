import { button, list, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '公告', mark: '告', width: 668, height: 480 }, [
  node('Button', { var: 'ruleBtn', skin: 'ui/custom/button_rule_small.png', right: 44, y: 60, width: 56, height: 56 }),
  list({ var: 'listView', scroll: 'x', x: 44, y: 78, width: 540, height: 88, repeatY: 1, spaceX: 14 }),
  well({ var: 'textBg', x: 44, y: 186, width: 580, height: 120 }),
  node('Sprite', { var: 'txtView', x: 64, y: 200, width: 540 }),
  node('Sprite', { var: 'timeView', x: 334, y: 332 }),
  button({ var: 'returnBtn', label: '我知道了', centerX: 0, bottom: 40 }),
]);
