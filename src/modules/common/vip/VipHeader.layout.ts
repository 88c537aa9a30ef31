import { bar, node, skin } from '@/component/layout';

export default node('View', { x: 26, y: 24, width: 640, height: 124 }, [
  skin('rowGrand', { left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { var: 'crest', x: 8, y: 0, width: 156, height: 124 }),
  node('Box', { var: 'goalBox', x: 170, y: 12, width: 446, height: 36 }),
  bar({ var: 'expBar', x: 170, y: 51, width: 446 }),
  node('Box', { var: 'rateBox', x: 170, y: 82, width: 446, height: 30 }),
]);
