import { list, node, skin, smallButton, title } from '@/component/layout';

const [WIDTH, HEIGHT] = [624, 162];

export default node('View', { width: WIDTH, height: HEIGHT }, [
  skin('row', { var: 'ground', x: 0, y: 0, width: WIDTH, height: HEIGHT }),
  title({ var: 'nameLabel', fontSize: 25, x: 22, y: 12, height: 36 }),
  node('Sprite', { var: 'limitBox', x: 400, y: 14, width: 204, height: 32 }),
  list({ var: 'memberList', x: 18, y: 56, width: 340, height: 92, repeatY: 1, spaceX: 20, scroll: 'none' }),
  smallButton({ var: 'joinBtn', label: '申請加入', x: 452, y: 76, width: 152 }),
  smallButton({ var: 'listBtn', label: '申請列表', x: 452, y: 24, width: 152 }),
  smallButton({ var: 'dissolveBtn', kind: 'secondary', label: '解散隊伍', x: 452, y: 88, width: 152 }),
  smallButton({ var: 'exitBtn', kind: 'secondary', label: '退出隊伍', x: 452, y: 76, width: 152 }),
]);
