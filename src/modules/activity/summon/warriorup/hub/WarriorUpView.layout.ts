import { backButton, bottomBar, gold, iconButton, ink, node, painting, sealMark, title } from '@/component/layout';

export default node('View', { width: 720 }, [
  painting(),
  node('Box', { var: 'sceneBox', x: 0, width: 720, height: 1280, centerY: 0, mouseThrough: true }, [
    node('Box', { x: 34, y: 74, width: 320, height: 76, mouseEnabled: false }, [
      title({ var: 'titleLabel', fontSize: 66, color: gold[100], stroke: 8, strokeColor: ink[900], height: 76 }),
      // Over its first character: beside the last one stand the heroes with their weapons.
      sealMark({ text: '限', x: 4, y: -44 }),
    ]),
    node('Sprite', { var: 'timeBox', x: 34, y: 184 }),
    node('Box', { var: 'heroBox', x: 0, y: 0, width: 720, height: 640, mouseThrough: true }),
    node('Box', { var: 'buttonBox', x: 0, y: 0, width: 720, height: 1280, mouseThrough: true }),
  ]),
  iconButton('rule', { var: 'ruleBtn', right: 20, top: 20 }),
  bottomBar([backButton()]),
]);
