import { label, node, onPaper, row, smallButton } from '@/component/layout';

export default node('View', { width: 578, height: 64 }, [
  row({ x: 0, y: 0, width: 578, height: 64 }),
  node('Box', { var: 'nameBox', x: 20, y: 0, width: 400, height: 64 }),
  smallButton({ var: 'goBtn', label: '前往', x: 448, y: 6 }),
  label({ var: 'lockLabel', fontSize: 20, color: onPaper.bad, align: 'right', right: 18, y: 0, height: 64 }),
]);
