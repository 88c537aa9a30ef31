import { node, row, smallButton } from '@/component/layout';

export default node('View', { width: 600, height: 124 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'itemBox', x: 16, y: 15 }),
  node('Box', { var: 'nameBox', x: 126, y: 12, width: 330, height: 36 }),
  node('Box', { var: 'attrBox', x: 126, y: 49, width: 336, height: 30 }),
  node('Box', { var: 'powerBox', x: 126, y: 81, width: 330, height: 30 }),
  smallButton({ var: 'wearBtn', right: 16, y: 37 }),
]);
