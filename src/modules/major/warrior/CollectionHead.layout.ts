import { bar, node } from '@/component/layout';

export default node('View', { x: 0, y: 84, width: 720, height: 96 }, [
  node('Box', { var: 'filterBox', x: 16, y: 22 }),
  node('Box', { var: 'progressView', x: 404, y: 22, width: 178, height: 30 }),
  bar({ var: 'progressBar', x: 404, y: 57, width: 178, height: 14 }),
]);
