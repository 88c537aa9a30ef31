import { node, smallButton } from '@/component/layout';

export default node('View', { width: 642, height: 50 }, [
  node('Box', { var: 'textBox', x: 12, y: 0, width: 522, height: 50 }),
  smallButton({ var: 'shareBtn', label: '分享', right: 4, y: 4, width: 92, height: 42 }),
]);
