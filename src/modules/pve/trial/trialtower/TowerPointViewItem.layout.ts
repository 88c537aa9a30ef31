import { button, gold, node, plate, title } from '@/component/layout';

const SIGN = 188;

export default node('View', { width: 720, height: 284 }, [
  node('Sprite', { var: 'floorView' }),
  node('Sprite', { var: 'guardView' }),
  node('Box', { var: 'topBox', width: 720, height: 284, mouseThrough: true }, [
    // Beside the guards: the tall ones reach up to the roof.
    plate({ centerX: SIGN, y: 30, width: 138, height: 46 }),
    title({ var: 'floorLabel', fontSize: 25, color: gold[100], centerX: SIGN, y: 30, height: 44 }),
    node('Sprite', { var: 'nameView', y: 270 }),
    node('Sprite', { var: 'stampBox', x: 548, y: 156 }),
    button({ var: 'attackBtn', label: '挑戰', labelSize: 28, x: 478, y: 168, width: 168, height: 68 }),
  ]),
]);
