import { node, row } from '@/component/layout';

export default node('View', { width: 580, height: 130 }, [
  row({ var: 'ground', x: 0, y: 0, width: 580, height: 130 }),
  node('Box', { var: 'iconBox', x: 20, y: 20 }),
  node('Box', { var: 'nameBox', x: 128, y: 20, width: 432, height: 40 }),
  node('Box', { var: 'descBox', x: 128, y: 64, width: 432, height: 46 }),
]);
