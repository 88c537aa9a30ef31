import { list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '傳聞', mark: '蠱', height: 880 }, [
  node('Box', { var: 'cdBox', x: 36, y: 58 }),
  node('Box', { var: 'resetBox', x: 336, y: 52, width: 300, height: 40 }),
  list({ var: 'rumorList', x: 22, y: 100, width: 628, height: 660, spaceY: 8, margin: '2,2,2,2' }),
  node('Box', { var: 'hintBox', x: 40, y: 774, width: 592, height: 74 }),
]);
