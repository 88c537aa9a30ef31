import { node, paper, seal, skin, title } from '@/component/layout';
import { rimmed } from '../layoutParts';

const sun = { x: 360, y: 150, anchorX: 0.5, anchorY: 0.5, scaleX: 1.7, scaleY: 1.7 };

export default node('View', { width: 720, height: 820 }, [
  skin('discHalo', { var: 'haloView', ...sun }),
  skin('disc', sun),
  title({ text: '尋蹤完成', fontSize: 72, color: paper[50], stroke: 8, strokeColor: seal[700], centerX: 0, y: 100 }),
  node('Sprite', { var: 'cardBox', x: 360, y: 500 }),
  title({
    var: 'hintLabel',
    text: '禦靈師備了謝禮，翻一張牌吧',
    fontSize: 28,
    ...rimmed,
    centerX: 0,
    y: 690,
    height: 44,
  }),
]);
