/*
 * The card's nodes; the light behind the panel and the second title start at alpha 0, unseen until
 * the flash.
 */
import { gold, node, panel, title, titleBoard } from '@/component/layout';

export default node('View', { width: 600, height: 400 }, [
  node('Sprite', { var: 'lightImg', x: 300, y: 0, alpha: 0 }),
  panel({ var: 'bg', width: 600, height: 400, x: 0, top: 0, bottom: 0 }),
  titleBoard({}),
  title({ var: 'titleEff', fontSize: 38, color: gold[100], anchorX: 0.5, anchorY: 0.5, x: 300, y: 1, alpha: 0 }),
]);
