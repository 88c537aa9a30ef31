import { list, node, popupFrame, rowHead } from '@/component/layout';

export default popupFrame({ title: '冠軍競猜', mark: '猜', height: 1100 }, [
  rowHead({ x: 24, y: 50, width: 624, height: 48 }),
  node('Sprite', { var: 'tipBox', x: 34, y: 50, width: 604, height: 48 }),
  list({ var: 'supporeList', x: 22, width: 628, top: 106, bottom: 32, spaceY: 8, margin: '2,2,2,2' }),
]);
