import { button, gold, label, node, onDark, plate, title } from '@/component/layout';
import { rimmed } from '../layoutParts';

/** The egg stands on its foot, about which it rocks. */
const onFoot = { x: -150, y: -350, width: 300, height: 360 };

export default node('View', { width: 720, height: 1000 }, [
  node('Sprite', { var: 'lightBox', x: 360, y: 380 }),
  plate({ centerX: 0, y: 20, width: 260, height: 62 }),
  title({ var: 'nameLabel', fontSize: 32, color: gold[100], centerX: 0, y: 20, height: 60 }),
  node('Image', { skin: 'ui/bg/elf_egg_nest.png', x: 140, y: 500, width: 440, height: 130 }),
  node('Sprite', { var: 'eggView', x: 360, y: 576 }, [
    node('Image', { var: 'shellView', skin: 'ui/bg/elf_egg.png', ...onFoot }),
    node('Image', { var: 'glowView', alpha: 0, ...onFoot }),
  ]),
  node('Sprite', { var: 'foundBox', x: 360, y: 462 }),
  node('Sprite', { var: 'burstBox', x: 360, y: 400 }),
  node('Sprite', { var: 'awardTip', x: 360, y: 680 }, [
    title({ var: 'awardLabel', fontSize: 38, ...rimmed, x: -340, y: -28, width: 680, height: 56, align: 'center' }),
  ]),
  label({ var: 'hintLabel', fontSize: 24, ...rimmed, color: onDark.soft, centerX: 0, y: 730, height: 36 }),
  button({ var: 'gentleBtn', kind: 'secondary', label: '輕輕拍打', x: 110, y: 800 }),
  button({ var: 'heavyBtn', label: '重重敲擊', x: 390, y: 800 }),
  // They take the others' places once it is open.
  button({ var: 'stopBtn', kind: 'secondary', visible: false, x: 110, y: 800 }),
  button({ var: 'goOnBtn', label: '繼續尋蹤', pays: true, visible: false, x: 390, y: 800 }),
  node('Box', { var: 'autoBox', x: 370, y: 888, width: 260, height: 36 }),
  node('Sprite', { var: 'flashView', alpha: 0, mouseEnabled: false }),
]);
