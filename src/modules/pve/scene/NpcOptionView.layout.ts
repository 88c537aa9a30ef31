import { gold, list, node, panel, skinned, title } from '@/component/layout';

const WIDTH = 520;

/** A sheet as high as there is to talk about; the name hangs over its edge, as in dialogues. */
export default node('View', { width: WIDTH, height: 200 }, [
  panel({ var: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { x: 22, y: -34, width: 224, height: 62 }, [
    node('Image', skinned('plate', { left: 0, right: 0, top: 0, bottom: 0 })),
    title({ var: 'nameLabel', fontSize: 30, color: gold[100], centerX: 0, centerY: -1 }),
  ]),
  list({ var: 'optionList', x: 26, y: 46, width: WIDTH - 52, height: 100, spaceY: 10, repeatX: 1 }),
]);
