import { board, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '聊天', mark: '聊', height: 1044 }, [
  board({ x: 18, y: 58, width: 132, height: 962 }),
  node('Box', { var: 'tabBox', x: 18, y: 74, width: 132 }),
  node('Box', { var: 'panelBox', x: 160, y: 58 }),
]);
