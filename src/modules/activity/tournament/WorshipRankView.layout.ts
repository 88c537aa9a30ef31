import { node, smallButton } from '@/component/layout';

export default node('View', { width: 236, height: 600 }, [
  node('Image', { var: 'ground', width: 236, height: 600 }),
  node('Image', {
    var: 'halo',
    skin: 'ui/kit/discHalo.png',
    x: 118,
    y: 300,
    anchorX: 0.5,
    anchorY: 0.5,
    visible: false,
  }),
  node('Sprite', { var: 'figureBox', x: 118, y: 440 }),
  node('Sprite', { var: 'textBox', width: 236, height: 600 }),
  node('Sprite', { var: 'mateBox', y: 386 }),
  smallButton({ var: 'thumbBtn', x: 30, y: 528, width: 176, height: 54 }),
  node('Image', { skin: 'ui/battle/thumb.png', x: 46, y: 534, width: 38, height: 41, mouseEnabled: false }),
  node('Sprite', { var: 'numBox', x: 90, y: 528, width: 108, height: 54 }),
  node('Image', {
    var: 'thumb',
    skin: 'ui/battle/thumb.png',
    x: 118,
    y: 420,
    anchorX: 0.5,
    anchorY: 0.5,
    visible: false,
  }),
]);
