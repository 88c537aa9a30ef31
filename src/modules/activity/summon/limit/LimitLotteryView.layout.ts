import { iconButton, node, roundButton } from '@/component/layout';
import { wishPage } from '../wishPage';

export default wishPage('限定召喚', '（尚未擁有的夥伴也可指定）', [
  node('Box', { var: 'timeBox', x: 30, top: 166, width: 0, height: 0 }),
  iconButton('rule', { var: 'ruleBtn', right: 20, top: 20 }),
  roundButton({ var: 'giftBtn', skin: 'ui/luckywheel/gifts.png', label: '限定禮包', left: 32, top: 284, width: 88 }),
]);
