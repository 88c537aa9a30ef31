import { node, row } from '@/component/layout';

export default node('View', { width: 192, height: 95 }, [
  row({ var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'nameBox', x: 14, y: 22, width: 100, height: 40 }),
  node('Image', { var: 'icon', x: 116, y: 5, width: 62, height: 62 }),
  node('Box', { var: 'awardBox', x: 14, y: 64, width: 164, height: 26 }),
  node('Box', { var: 'ownMark', x: -1, y: -3 }),
]);
