import { gold, node, onDark, title } from '@/component/layout';

export default node('View', { width: 720, height: 150 }, [
  title({ var: 'nameLabel', fontSize: 44, color: gold[100], centerX: 0, y: 0, height: 62 }),
  title({ text: '大俠快去通關吧', fontSize: 28, color: onDark.text, centerX: 0, y: 88, height: 40 }),
]);
