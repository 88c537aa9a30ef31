import { node, row, smallButton } from '@/component/layout';

export default node('View', { width: 624, height: 112 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Sprite', { var: 'headView', x: 12, y: 4 }),
  node('Sprite', { var: 'textView' }),
  smallButton({ var: 'refuseBtn', kind: 'secondary', width: 96, right: 124, y: 29 }),
  smallButton({ var: 'acceptBtn', width: 96, right: 18, y: 29 }),
]);
