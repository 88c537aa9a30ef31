import { label, node, redDot, row, smallButton } from '@/component/layout';

export default node('View', { width: 190, height: 174 }, [
  row({ var: 'bg', x: 0, y: 0, width: 190, height: 174 }),
  node('Box', { var: 'swatchBox', x: 95, y: 56 }),
  label({ var: 'stateLabel', bold: true, centerX: 0, y: 106, height: 50 }),
  smallButton({ var: 'pathBtn', kind: 'secondary', label: '獲取', x: 37, y: 104 }),
  redDot({ var: 'tipView', x: 166, y: -6 }),
]);
