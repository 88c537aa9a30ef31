import { node, row, smallButton } from '@/component/layout';

export default node('View', { width: 596, height: 92 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Sprite', { var: 'textView' }),
  smallButton({ var: 'enterBtn', label: '進入', right: 20, centerY: 0 }),
]);
