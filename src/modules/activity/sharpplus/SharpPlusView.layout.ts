import { backButton, board, bottomBar, node, sealMark, title } from '@/component/layout';
import { gold, ink } from '@/component/layout/tokens';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/sharpplus/hub.jpg', width: 720, height: 1580, top: -40 }),
  node('Image', { var: 'sword', skin: 'ui/bg/sharpplus/sword.png', width: 840, height: 694, x: 470 }),
  node('Box', { x: 34, y: 44, width: 320, height: 76, mouseEnabled: false }, [
    title({ text: '鋒芒畢露', fontSize: 66, color: gold[100], stroke: 8, strokeColor: ink[900], height: 76 }),
    sealMark({ text: '鋒', x: 284, y: 24 }),
  ]),
  node('Sprite', { var: 'timeBox', x: 34, y: 154 }),
  node('Box', { var: 'scoreBox', x: 34, y: 190, width: 270, height: 94 }),
  node('Box', { var: 'buttonBox', left: 0, right: 0, bottom: 350, height: 448, mouseThrough: true }),
  board({ left: 14, right: 14, bottom: 116, height: 216 }),
  node('Box', { var: 'awardPanel', x: 34, bottom: 190, width: 500, height: 116 }),
  node('Box', { var: 'hintBox', x: 34, bottom: 134, width: 652, height: 40 }),
  node('Box', { var: 'nextBox', x: 536, bottom: 184, width: 164, height: 34 }),
  node('Button', { var: 'boxBtn', x: 578, bottom: 228, skin: 'ui/trial/round_box.png', width: 80, height: 88 }),
  bottomBar([backButton()]),
]);
