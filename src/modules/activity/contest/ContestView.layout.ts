import { backButton, bottomBar, gold, iconButton, ink, node, sealMark, title } from '@/component/layout';

/** What floats, from its own corner. The contest itself is larger. */
const float = <const Var extends string>(name: Var, x: number, y: number, size = 190) =>
  node('Box', { var: name, x, y, width: size, height: size });

export default node('View', { width: 720 }, [
  node('Sprite', { var: 'pictureBox' }),
  title({
    var: 'titleLabel',
    x: 34,
    y: 34,
    fontSize: 76,
    leading: -6,
    color: gold[100],
    stroke: 9,
    strokeColor: ink[900],
  }),
  sealMark({ text: '賽', size: 46, x: 50, y: 386 }),
  iconButton('rule', { var: 'btnRule', right: 20, top: 20 }),
  node('Box', { var: 'floatBox', x: 0, centerY: 128, width: 720, height: 640 }, [
    float('btnDaily', 58, 44),
    float('btnContest', 370, 24, 260),
    float('btnGame', 90, 0),
    float('btnExchange', 428, 0),
  ]),
  node('Box', { var: 'timeBg', centerX: 0, bottom: 138, width: 1, height: 1 }),
  bottomBar([backButton()]),
]);
