import { bar, node, title, veil } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';

export default node('View', { width: 284, height: 84 }, [
  veil({ x: 0, y: 0, width: 284, height: 84 }),
  title({ var: 'nameLabel', fontSize: 23, color: onDark.text, centerX: 0, y: 12, height: 28 }),
  bar({ var: 'bar', x: 20, y: 48, width: 244, height: 18 }),
]);
