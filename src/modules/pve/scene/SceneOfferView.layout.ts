/*
 * Places a round button with its icon and action text at the left and a hint on a veil beside it.
 * The names under `var` are those by which SceneOfferView reaches the nodes.
 */
import { gold, label, node, onDark, skin, title, veil } from '@/component/layout';

export default node('View', { width: 372, height: 126 }, [
  veil({ x: 58, y: 14, width: 314, height: 84, mouseEnabled: false }),
  label({ var: 'hintLabel', color: onDark.text, wordWrap: true, x: 126, y: 14, width: 232, height: 84 }),
  node('Box', { var: 'offerBtn', x: 0, y: 0, width: 116, height: 126 }, [
    skin('featureRound', { x: 5, y: 0, width: 106, height: 106 }),
    node('Image', { var: 'icon', x: 18, y: 10, width: 80, height: 80 }),
    skin('plate', { x: 6, y: 88, width: 104, height: 38 }),
    title({ var: 'actionLabel', fontSize: 24, color: gold[100], centerX: 0, y: 88, height: 36 }),
  ]),
]);
