import { gold, node, skin, smallButton, title } from '@/component/layout';

export default node('View', { width: 316, height: 700 }, [
  skin('wareCard', { left: 0, right: 0, top: 0, bottom: 0 }),
  title({ var: 'nameLabel', color: gold[100], x: 0, width: 316, y: 0, height: 46, align: 'center' }),
  node('Box', { var: 'dayBox', x: 0, y: 66, width: 316, height: 500 }),
  node('Box', { var: 'sumBox', x: 16, y: 580, width: 284, height: 34 }),
  smallButton({ var: 'buyBtn', centerX: 0, width: 230, height: 58, bottom: 20, labelSize: 28 }),
]);
