import { gold, iconButton, node, onDark, plate, roundButton, title } from '@/component/layout';

export default node('View', { width: 720, height: 860 }, [
  plate({ centerX: 0, y: 0, width: 340, height: 76 }),
  title({ text: '膜拜群英', fontSize: 38, color: gold[100], centerX: 0, y: 0, height: 74 }),
  node('Box', { var: 'rankBox', x: 0, y: 108, width: 720, height: 640 }),
  plate({ centerX: 0, y: 770, width: 520, height: 60 }),
  title({ var: 'tipLabel', fontSize: 22, color: onDark.text, centerX: 0, y: 780, height: 40 }),
  iconButton('close', { var: 'closeBtn', x: 640, y: 8 }),
  roundButton({ var: 'ruleBtn', skin: 'ui/battle/round_question.png', label: '規則', x: 12, y: 0, visible: false }),
  roundButton({ var: 'shopBtn', skin: 'ui/battle/round_stall.png', label: '商店', x: 100, y: 0, visible: false }),
]);
