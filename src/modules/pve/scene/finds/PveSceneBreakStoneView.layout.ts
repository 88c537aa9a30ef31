import { label, node, onDark, veil } from '@/component/layout';

export default node('View', { width: 360, height: 250 }, [
  node('Box', { var: 'hintBox', width: 360, height: 56 }, [
    veil({ x: 0, y: 0, width: 360, height: 56 }),
    label({ text: '按住鐵鎚蓄力，蓄滿再放開', color: onDark.text, centerX: 0, height: 56 }),
  ]),
  node('Sprite', { var: 'glowLayer', x: 180, y: 156 }),
  node('Image', { var: 'hammerBtn', skin: 'ui/pvestone/button_hammer_up.png', x: 118, y: 94, width: 124, height: 124 }),
  node('Sprite', { var: 'effectLayer', x: 180, y: 156 }),
]);
