import { node, row, smallButton } from '@/component/layout';

export default node('View', { width: 624, height: 176 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { var: 'icon', x: 106, y: 88, anchorX: 0.5, anchorY: 0.5 }),
  node('Box', { var: 'nameBox', x: 206, y: 12, width: 240, height: 40 }),
  node('Box', { var: 'descBox', x: 206, y: 52, width: 246, height: 32 }),
  node('Box', { var: 'awardBox', x: 206, y: 92, width: 246, height: 70 }),
  smallButton({ var: 'buyBtn', right: 20, y: 28, width: 140, height: 52 }),
  node('Box', { var: 'stampBox', x: 534, y: 52 }),
  smallButton({ var: 'pathBtn', label: '前往', kind: 'secondary', right: 20, y: 98, width: 140, height: 52 }),
]);
