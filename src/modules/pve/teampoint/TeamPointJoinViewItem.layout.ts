import { list, node, row, smallButton, title } from '@/component/layout';

const [WIDTH, HEIGHT] = [624, 168];

export default node('View', { width: WIDTH, height: HEIGHT }, [
  row({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
  title({ var: 'nameLabel', fontSize: 25, x: 22, y: 8, height: 38 }),
  node('Box', { var: 'fcBox', x: 330, y: 8, width: 276, height: 38 }),
  list({ var: 'memberList', x: 20, y: 62, width: 330, height: 94, repeatY: 1, spaceX: 14, scroll: 'none' }),
  node('Box', { var: 'stageBox', x: 352, y: 52, width: 254, height: 34 }),
  node('Box', { var: 'stateBox', x: 340, y: 110, width: 140, height: 34 }),
  smallButton({ var: 'joinBtn', label: '加入', x: 488, y: 102 }),
]);
