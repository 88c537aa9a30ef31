import { label, node, onDark, title, veil } from '@/component/layout';

export default node('View', { width: 190, height: 262 }, [
  node('Image', {
    var: 'lightImg',
    skin: 'clan/card/light.png',
    x: -65,
    y: -69,
    width: 320,
    height: 400,
    mouseEnabled: false,
  }),
  node('Box', { var: 'paper', x: 95, y: 131, width: 190, height: 262, anchorX: 0.5, anchorY: 0.5 }, [
    node('Image', { var: 'backImg', skin: 'clan/card/back.png', width: 190, height: 262 }),
    node('Box', { var: 'front', width: 190, height: 262 }, [
      node('Image', { var: 'frontImg', skin: 'clan/card/front.png', width: 190, height: 262 }),
      node('Sprite', { var: 'awardView', x: 43, y: 56 }),
      title({ var: 'nameLabel', fontSize: 24, y: 192, width: 190, height: 40, align: 'center' }),
      node('Sprite', { var: 'effectView', x: 95, y: 108, mouseEnabled: false }),
    ]),
    node('Box', { var: 'priceBox', x: 20, y: 200, width: 150, height: 42, mouseEnabled: false }, [
      veil({ x: 0, y: 0, width: 150, height: 42 }),
      label({ var: 'freeLabel', text: '免費', fontSize: 24, bold: true, color: onDark.good, centerX: 0, centerY: 0 }),
    ]),
  ]),
]);
