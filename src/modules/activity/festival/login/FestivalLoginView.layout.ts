import { board, list, node, title } from '@/component/layout';
import { gold } from '@/component/layout/tokens';

/** The painting stands on the stage's foot; higher stages show more of its sky. */
export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', left: 0, bottom: 0 }),
  node('Sprite', { var: 'starBox', x: 360, y: 200 }),
  node('Box', { var: 'loginPanal', x: 0, top: 0, width: 720, bottom: 0 }),
  node('Image', { skin: 'ui/bg/festival/beam.png', x: 0, y: 0 }),
  node('Box', { var: 'titleBox', centerX: 0, y: 52, width: 400, height: 136 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'titleLabel', fontSize: 54, color: gold[100], centerX: 0, y: 14 }),
    node('Sprite', { var: 'timeBox', x: 200, y: 104 }),
  ]),
  list({ var: 'pointList', scroll: 'none', centerX: 0, bottom: 158, height: 36, repeatY: 1, spaceX: 12 }),
]);
