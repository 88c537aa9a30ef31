/*
 * Gives the upper part to the list of endings and the lower to the award for all of them, whose
 * items end at 478, left of the button at 504.
 */
import { heading, list, node, popupFrame, skin, smallButton } from '@/component/layout';

export default popupFrame({ title: '結局獎勵', mark: '夢', height: 760 }, [
  list({ var: 'awardList', x: 22, y: 60, width: 628, height: 440, spaceY: 8, margin: '2,2,2,2' }),
  heading({ text: '全結局獎勵', x: 0, y: 516, width: 672 }),
  skin('rowGrand', { x: 24, y: 562, width: 624, height: 160 }),
  node('Box', { var: 'countBox', x: 48, y: 572, width: 576, height: 36 }),
  node('Box', { var: 'passBox', x: 48, y: 614, width: 430, height: 88 }),
  smallButton({ var: 'receiveBtn', x: 504, y: 632, width: 124, height: 52 }),
]);
