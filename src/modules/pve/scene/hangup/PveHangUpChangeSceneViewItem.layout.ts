import { gold, node, row, skin, smallButton, title } from '@/component/layout';

export default node('View', { width: 624, height: 292 }, [
  row({ var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { var: 'picture', x: 10, y: 10, width: 604, height: 176 }),
  skin('plate', { x: 20, y: 20, width: 170, height: 44 }),
  title({ var: 'nameLabel', color: gold[100], x: 20, y: 20, width: 170, height: 42, align: 'center' }),
  node('Box', { var: 'awardBox', x: 18, y: 204, width: 440, height: 70 }),
  smallButton({ var: 'changeBtn', x: 488, y: 214 }),
]);
