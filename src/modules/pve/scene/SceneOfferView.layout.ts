import { gold, label, node, onDark, skin, title, veil } from '@/component/layout';

/** As narrow as the room between the quests and the buttons. */
export default node('View', { width: 260, height: 216 }, [
  veil({ x: 0, y: 0, width: 260, height: 72, mouseEnabled: false }),
  label({ var: 'hintLabel', color: onDark.text, align: 'center', wordWrap: true, x: 10, width: 240, height: 72 }),
  node('Box', { var: 'offerBtn', x: 72, y: 90, width: 116, height: 126 }, [
    skin('featureRound', { x: 5, y: 0, width: 106, height: 106 }),
    node('Image', { var: 'icon', x: 18, y: 10, width: 80, height: 80 }),
    skin('plate', { x: 6, y: 88, width: 104, height: 38 }),
    title({ var: 'actionLabel', fontSize: 24, color: gold[100], centerX: 0, y: 88, height: 36 }),
  ]),
  skin('riseArrow', { var: 'arrow', x: 130, y: 82, anchorX: 0.5, anchorY: 0.5, rotation: 90 }),
]);
