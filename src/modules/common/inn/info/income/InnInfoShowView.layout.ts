import { button, gold, node, plate, title } from '@/component/layout';
import { FOOT, paperBox } from '../../layoutParts';

const PAPER = 516;

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/inn_info_bg.jpg', x: 0, bottom: FOOT + PAPER - 60, width: 720, height: 1100 }),
  // Its own point is where the house stands.
  node('Box', { var: 'houseBox', x: 360, bottom: FOOT + PAPER + 58, width: 0, height: 0 }),
  paperBox(PAPER, [
    node('Box', { var: 'expBox', x: 26, y: 80, width: 640, height: 30 }),
    node('Box', { var: 'costBox', x: 26, y: 126, width: 220, height: 70 }),
    button({ var: 'pathBtn', kind: 'secondary', label: '升星', x: 270, y: 124, width: 180, height: 70 }),
    button({ var: 'awardBtn', label: '升級', pays: true, x: 468, y: 124, width: 198, height: 70 }),
    node('Box', { var: 'incomeBox', x: 20, y: 214, width: 652, height: 284 }),
  ]),
  plate({ var: 'innLevelBg', centerX: 0, bottom: FOOT + PAPER - 44, width: 380, height: 92 }),
  title({ var: 'levelLabel', fontSize: 30, color: gold[100], centerX: 0, bottom: FOOT + PAPER - 2, height: 46 }),
  node('Box', { var: 'starBox', x: 360, bottom: FOOT + PAPER - 36, width: 0, height: 32 }),
]);
