import { node, title } from '@/component/layout';
import { gold, ink } from '@/component/layout/tokens';

export default node('View', { width: 720, height: 640 }, [
  node('Image', {
    var: 'bg',
    skin: 'ui/bg/result_rays.png',
    x: 360,
    y: 320,
    width: 620,
    height: 620,
    anchorX: 0.5,
    anchorY: 0.5,
  }),
  node('Image', { var: 'fragmentImg', x: 360, y: 320, width: 300, height: 300, anchorX: 0.5, anchorY: 0.5 }),
  title({
    var: 'captionLabel',
    text: '獲得碎片',
    centerX: 0,
    y: 520,
    height: 70,
    fontSize: 52,
    color: gold[100],
    stroke: 7,
    strokeColor: ink[900],
  }),
]);
