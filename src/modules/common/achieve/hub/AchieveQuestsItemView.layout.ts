import { node, row, smallButton } from '@/component/layout';

export default node('View', { width: 316, height: 72 }, [
  row({ x: 0, y: 0, width: 316, height: 72 }),
  node('Box', { var: 'nameBox', x: 20, y: 8, width: 180, height: 30 }),
  node('Box', { var: 'countBox', x: 20, y: 37, width: 180, height: 26 }),
  smallButton({ var: 'pathBtn', label: '前往', kind: 'secondary', right: 12, y: 12, width: 96, height: 44 }),
]);
