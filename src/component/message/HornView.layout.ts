import { node, skin, title } from '@/component/layout';
import { paper } from '@/component/layout/tokens';

export default node('View', { width: 540, height: 50 }, [
  // It also runs over popups, whose texts must not show through.
  skin('tooltip', { x: 0, y: 0, width: 540, height: 50 }),
  node('Box', { var: 'window', x: 56, y: 8, width: 472, height: 34 }),
  skin('sealMark', { x: 8, y: 5, width: 40, height: 40 }),
  title({ text: '報', fontSize: 23, color: paper[50], anchorX: 0.5, anchorY: 0.5, x: 28, y: 25 }),
]);
