import { backButton, bottomBar, gold, iconButton, ink, node, title } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Sprite', { var: 'pictureBox' }),
  title({
    var: 'titleLabel',
    text: '神兵開鋒',
    centerX: 0,
    y: 40,
    height: 96,
    fontSize: 80,
    color: gold[100],
    stroke: 9,
    strokeColor: ink[900],
  }),
  node('Box', { var: 'timeBox', centerX: 0, y: 166, width: 1, height: 1 }),
  iconButton('rule', { var: 'ruleBtn', right: 20, top: 20 }),
  node('Box', { var: 'entryBox', left: 0, right: 0, top: 214, bottom: 176 }),
  bottomBar([backButton()]),
]);
