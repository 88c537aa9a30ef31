import { ink, node, paper, title } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Sprite', { var: 'sun', x: 360 }),
  node('Image', { skin: 'ui/bg/result_hills.png', var: 'hills', x: 0, width: 720, height: 900 }),
  node('Sprite', { var: 'figure', x: 360 }),
  title({
    var: 'titleLabel',
    fontSize: 68,
    color: paper[50],
    stroke: 10,
    strokeColor: ink[900],
    align: 'center',
    valign: 'top',
    right: 44,
  }),
]);
