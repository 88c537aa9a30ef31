import { backButton, bottomBar, gold, iconButton, ink, node, title } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Sprite', { var: 'pictureBox' }),
  title({
    var: 'titleImg',
    text: '登入獎勵',
    centerX: 0,
    y: 36,
    height: 90,
    fontSize: 72,
    color: gold[100],
    stroke: 9,
    strokeColor: ink[900],
  }),
  iconButton('rule', { var: 'ruleBtn', right: 20, top: 20 }),
  node('Box', { var: 'timeBox', centerX: 0, y: 158, width: 1, height: 1 }),
  node('Box', { var: 'itemLayer', x: 0, width: 720, top: 190, bottom: 130 }),
  bottomBar([backButton()]),
]);
