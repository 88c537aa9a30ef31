import { board, gold, iconButton, node, onDark, skin, smallButton, title } from '@/component/layout';

export default node('View', { width: 644, height: 112 }, [
  board({ x: 0, y: 0, width: 644, height: 112 }),
  skin('stepOn', { x: 16, y: 14, width: 84, height: 84 }),
  title({ var: 'levelLabel', x: 16, y: 24, width: 84, height: 44, fontSize: 36, align: 'center', color: onDark.text }),
  title({ text: '級', x: 16, y: 64, width: 84, height: 22, fontSize: 18, align: 'center', color: gold[100] }),
  node('Box', { var: 'hintBox', x: 116, y: 18, width: 350, height: 34 }),
  node('Box', { var: 'barBox', x: 114, y: 62, width: 308, height: 26 }),
  iconButton('plus', { var: 'levelAddBtn', x: 428, y: 55, width: 40, height: 40 }),
  smallButton({ var: 'levelBuyBtn', label: '購買等級', kind: 'secondary', right: 20, y: 28, width: 140, height: 52 }),
]);
