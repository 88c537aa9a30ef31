import { node, title } from '@/component/layout';

export default node('View', { width: 672, height: 630 }, [
  node('Sprite', { var: 'raysBox', x: 336, y: 144 }),
  node('Box', { var: 'headBox', centerX: 0, y: 92, width: 104, height: 104 }),
  title({ var: 'nameLabel', fontSize: 28, centerX: 0, y: 232, height: 44 }),
]);
