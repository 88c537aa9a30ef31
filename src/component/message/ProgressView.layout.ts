import { bar, node, title, veil } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';

export default node('View', { width: 360, height: 84 }, [
  veil({ x: 0, y: 0, width: 360, height: 84 }),
  title({ var: 'nameLabel', fontSize: 23, color: onDark.text, centerX: 0, y: 12, height: 28 }),
  bar({ var: 'bar', x: 24, y: 48, width: 312, height: 18 }),
]);
