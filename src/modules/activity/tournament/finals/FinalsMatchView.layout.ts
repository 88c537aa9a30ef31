import { list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '查看戰報', mark: '戰', height: 980 }, [
  node('Sprite', { var: 'scoreView', x: 24, y: 56, width: 624, height: 212 }),
  list({ var: 'recordList', x: 22, width: 628, top: 280, bottom: 32, spaceY: 8, margin: '2,2,2,2' }),
]);
