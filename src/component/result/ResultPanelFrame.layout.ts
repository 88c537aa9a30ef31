import { ink, node, panel, paper, skin, title } from '@/component/layout';

const sun = { x: 336, y: 0, anchorX: 0.5, anchorY: 0.5, scaleX: 1.5, scaleY: 1.5 };

/** The sun rises behind the upper edge, with the title before it. */
export default node('View', { width: 672, height: 400 }, [
  node('Sprite', { var: 'raysView', x: 336, y: 0 }),
  skin('discHalo', sun),
  skin('disc', sun),
  panel({ var: 'bg', width: 672, height: 400, x: 0, top: 0, bottom: 0 }),
  title({
    var: 'titleLabel',
    fontSize: 68,
    color: paper[50],
    stroke: 10,
    strokeColor: ink[900],
    anchorX: 0.5,
    anchorY: 0.5,
    x: 336,
    y: -48,
  }),
]);
