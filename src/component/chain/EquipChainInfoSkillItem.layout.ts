import { node, skin } from '@/component/layout';

export default node('View', { width: 150, height: 156 }, [
  skin('cellEmpty', { var: 'ground', x: 30, y: 0, width: 90, height: 90 }),
  skin('plus', { var: 'addImg', x: 53, y: 23, width: 44, height: 44 }),
  skin('lock', { var: 'lockImg', x: 60, y: 28 }),
  node('Box', { var: 'nameBox', x: 0, y: 98, width: 150, height: 30 }),
  node('Box', { var: 'stateBox', x: 0, y: 128, width: 150, height: 26 }),
]);
