import { list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '夥伴精力', mark: '伴', height: 640 }, [
  node('Sprite', { var: 'elementBox', x: 40, y: 58 }),
  list({ var: 'warriorList', x: 44, y: 146, width: 584, height: 460, repeatX: 5, spaceX: 16, spaceY: 16 }),
]);
