import { gold, node, row, skin, smallButton, title } from '@/component/layout';

export default node('View', { width: 218, height: 264 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { var: 'picture', x: 9, y: 9, width: 200, height: 150 }),
  skin('plate', { centerX: 0, y: 18, width: 160, height: 42 }),
  title({
    var: 'nameLabel',
    color: gold[100],
    fontSize: 24,
    centerX: 0,
    y: 18,
    width: 160,
    height: 40,
    align: 'center',
  }),
  node('Box', { var: 'leftBox', x: 9, y: 164, width: 200, height: 34 }),
  smallButton({ var: 'pathBtn', label: '前往', centerX: 0, y: 202 }),
]);
