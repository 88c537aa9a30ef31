import { node, row, smallButton } from '@/component/layout';

export default node('View', { width: 648, height: 96 }, [
  row({ var: 'bg', x: 0, y: 0, width: 648, height: 96 }),
  node('Box', { var: 'plateBox', x: 112, y: 48 }),
  node('Box', { var: 'stateTxt', x: 220, y: 0, width: 162, height: 96 }),
  smallButton({ var: 'timeBtn', pays: true, x: 390, y: 23 }),
  smallButton({ var: 'button', pays: true, x: 516, y: 23 }),
]);
