import { bar, node, skin, title } from '@/component/layout';
import { filling, rimmed } from './layoutParts';

export default node('View', { width: 158, height: 230 }, [
  node('Image', { var: 'photoView', x: 0, y: 0, width: 158, height: 230 }),
  skin('cardFrame0', { var: 'frameView', ...filling }),
  title({ var: 'nameLabel', fontSize: 24, ...rimmed, centerX: 0, y: 156, height: 34 }),
  bar({ var: 'barView', color: 'Green', x: 13, y: 193, width: 132, height: 24 }),
]);
