import { node, popupFrame, skin } from '@/component/layout';

export default popupFrame({ title: '幻境行商', mark: '商', height: 610 }, [
  skin('footShadow', { x: 74, y: 278 }),
  node('Sprite', { var: 'roleBox', x: 130, y: 160, scaleX: 0.4, scaleY: 0.4 }),
  node('Box', { var: 'bubble', x: 248, y: 70, width: 384, height: 180 }, [
    node('Image', { skin: 'ui/kit/bubble.png', sizeGrid: '14,14,14,14,0', left: 0, right: 0, top: 0, bottom: 0 }),
    node('Sprite', { var: 'speechView', x: 20, y: 16, width: 344, height: 148 }),
  ]),
  node('Box', { var: 'shopBox', x: 36, y: 310, width: 600, height: 250 }),
  node('Sprite', { var: 'noteView', x: 40, bottom: 28, width: 592, height: 32 }),
]);
