/*
 * Stacks picture, scrolling text, heading, awards and hint. The award box has no width here,
 * because the view sets it from the number of awards.
 */
import { heading, label, node, onPaper, popupFrame, scrollPanel } from '@/component/layout';

export default popupFrame({ mark: '夢', height: 790 }, [
  node('Image', { var: 'picture', x: 28, y: 60, width: 616, height: 300 }),
  scrollPanel({ var: 'contentPanel', x: 48, y: 382, width: 576, height: 150 }),
  heading({ text: '預覽獎勵', x: 0, y: 552, width: 672 }),
  node('Box', { var: 'itemView', centerX: 0, y: 602, height: 104 }),
  label({ var: 'hintLabel', color: onPaper.soft, centerX: 0, y: 716, height: 34 }),
]);
