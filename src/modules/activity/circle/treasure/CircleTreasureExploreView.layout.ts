/*
 * Lays out the compass. The needle's pivot sits at 280, 360, the middle of the dial (0 + 560 / 2,
 * 80 + 560 / 2), and the hub comes later so that it covers the pivot.
 */
import { node, plate, title } from '@/component/layout';
import { gold } from '@/component/layout/tokens';

export default node('View', { width: 560, height: 640 }, [
  node('Image', { skin: 'ui/circletreasure/dial.png', x: 0, y: 80, width: 560, height: 560 }),
  node('Image', { var: 'pointer', skin: 'ui/circletreasure/needle.png', x: 280, y: 360, pivotX: 36, pivotY: 190 }),
  node('Image', { skin: 'ui/circletreasure/hub.png', x: 244, y: 324, width: 72, height: 72 }),
  plate({ centerX: 0, y: 0, width: 260, height: 60 }),
  title({ text: '尋寶羅盤', color: gold[100], fontSize: 32, centerX: 0, y: 0, height: 58 }),
]);
