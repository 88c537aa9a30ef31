import { node, skin, smallButton } from '@/component/layout';

export default node('View', { width: 154, height: 170 }, [
  skin('wareSlip', { var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'limitBox', left: 8, right: 8, y: 94, height: 24 }),
  smallButton({ var: 'button', x: 10, y: 119, width: 134, height: 38, labelSize: 22, labelPadding: '2,8,7,4' }),
]);
