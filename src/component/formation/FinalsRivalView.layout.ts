import { node, smallButton, veil } from '@/component/layout';

export default node('View', { width: 188, height: 276 }, [
  veil({ x: 0, y: 0, width: 188, height: 212 }),
  node('Sprite', { var: 'boardView' }),
  smallButton({ var: 'myRecordBtn', kind: 'secondary', label: '戰績', x: 36, y: 220 }),
]);
