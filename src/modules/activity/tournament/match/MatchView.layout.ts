import { gold, ink, node, title } from '@/component/layout';

const middle = { anchorX: 0.5, anchorY: 0.5, x: 260, y: 260 };

export default node('View', { width: 520, height: 600 }, [
  node('Image', { var: 'disc', skin: 'ui/dragon/match_disc.png', width: 520, height: 520, ...middle }),
  node('Sprite', { var: 'timeBox', x: 160, y: 200, width: 200, height: 120 }),
  title({ text: '正在匹配對手', color: gold[100], fontSize: 34, stroke: 6, strokeColor: ink[900], centerX: 0, y: 534 }),
]);
