import { list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '圖鑑', mark: '賽', height: 560 }, [
  list({ var: 'photoList', x: 84, y: 70, width: 520, height: 400, repeatX: 4, spaceX: 28, spaceY: 26 }),
  node('Box', { var: 'hintBox', x: 60, bottom: 26, width: 552, height: 40 }),
]);
