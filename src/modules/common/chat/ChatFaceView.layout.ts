import { node, skin } from '@/component/layout';

export default node('View', { width: 536, height: 216 }, [
  skin('bubble', { left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'faceBox', x: 24, y: 24 }),
]);
