import { iconButton, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '料理圖鑑', mark: '膳', height: 760 }, [
  node('Sprite', { var: 'timeBox', x: 336, y: 70 }),
  iconButton('rule', { var: 'ruleBtn', x: 26, y: 46 }),
  list({ var: 'photoList', x: 20, y: 108, width: 632, height: 630, repeatX: 3, spaceX: 10, spaceY: 12 }),
]);
