import { input, node } from '@/component/layout';

export default node('View', { width: 600, height: 50 }, [
  node('Box', { var: 'textBox', x: 0, y: 0, width: 290, height: 50 }),
  input({ var: 'contentView', x: 300, y: 0, width: 180, text: '0', align: 'center', restrict: '0-9.%\\-' }),
  node('Box', { var: 'exportBox', x: 490, y: 0, width: 110, height: 50 }),
]);
