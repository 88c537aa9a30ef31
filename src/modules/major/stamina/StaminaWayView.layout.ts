import { node, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 612, height: 142 }, [
  row({ x: 0, y: 0, width: 612, height: 142 }),
  node('Box', { var: 'itemBox', x: 18, y: 18 }),
  title({ var: 'nameLabel', x: 140, y: 18, height: 38 }),
  node('Box', { var: 'descBox', x: 140, y: 58, width: 310, height: 32 }),
  node('Box', { var: 'stateBox', x: 140, y: 92, width: 310, height: 30 }),
  smallButton({ var: 'button', pays: true, x: 462, y: 42, width: 132, height: 56 }),
]);
