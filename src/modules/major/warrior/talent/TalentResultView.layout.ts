import { node } from '@/component/layout';

export default node('View', { width: 672, height: 600 }, [
  node('Sprite', { var: 'raysBox', x: 336, y: 150 }),
  node('Box', { var: 'skillBox', centerX: 0, y: 92, width: 118, height: 132 }),
  node('Box', { var: 'descBox', x: 48, y: 256, width: 576, height: 44 }),
]);
