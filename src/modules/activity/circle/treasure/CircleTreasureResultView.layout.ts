import { button, label, node, onDark, plate, title } from '@/component/layout';
import { gold } from '@/component/layout/tokens';

/** The mound lies before a disc of light. */
export default node('View', { width: 720, height: 900 }, [
  node('Sprite', { var: 'rayBox', x: 360, y: 350 }),
  node('Image', { skin: 'ui/circletreasure/ground.png', x: 90, y: 80, width: 540, height: 540 }),
  node('Image', {
    var: 'pit',
    skin: 'ui/circletreasure/pit.png',
    x: 160,
    y: 330,
    width: 400,
    height: 240,
    visible: false,
  }),
  node('Image', { var: 'mound', skin: 'ui/circletreasure/mound.png', x: 160, y: 290, width: 400, height: 280 }),
  node('Image', { var: 'tool', skin: 'ui/circletreasure/shovel.png', x: 430, y: 200, width: 120, height: 200 }),
  node('Sprite', { var: 'effectBox', x: 360, y: 400 }),
  node('Sprite', { var: 'awardBox', x: 360, y: 360 }),
  plate({ centerX: 0, y: 96, width: 300, height: 58 }),
  title({ var: 'nameLabel', color: gold[100], fontSize: 30, centerX: 0, y: 96, height: 56 }),
  label({ var: 'tellLabel', fontSize: 28, color: onDark.text, centerX: 0, y: 636, height: 44 }),
  button({ var: 'heavyBtn', kind: 'secondary', label: '大力挖掘', x: 110, y: 704 }),
  button({ var: 'gentleBtn', label: '輕輕挖掘', x: 390, y: 704 }),
  button({ var: 'okBtn', label: '我知道了', centerX: 0, y: 704, visible: false }),
  label({ var: 'countLabel', fontSize: 24, color: onDark.soft, centerX: 0, y: 806, height: 40 }),
]);
