/*
 * Later nodes lie before earlier ones: the hills cover the sun's foot, and the figure stands
 * before both. Heights missing here are set in `fit`.
 */
import { ink, node, paper, title } from '@/component/layout';
import { RESULT_SCENE } from '@/conf/addresses';

export default node('View', { width: 720 }, [
  node('Sprite', { var: 'sun', x: 360 }),
  node('Image', { skin: RESULT_SCENE.hills, var: 'hills', x: 0, width: 720, height: 900 }),
  node('Sprite', { var: 'figure', x: 360 }),
  title({
    var: 'titleLabel',
    fontSize: 68,
    color: paper[50],
    stroke: 10,
    strokeColor: ink[900],
    align: 'center',
    valign: 'top',
    right: 20,
  }),
]);
