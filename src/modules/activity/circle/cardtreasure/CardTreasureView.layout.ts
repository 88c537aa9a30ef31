import { button, label, node, plate } from '@/component/layout';
import { gold, onDark } from '@/component/layout/tokens';

const BAR = 106;
const TABLE = 596;

/** The table with the cards stands above the hub's bar, and the tower takes what the stage has to spare. */
export default node('View', { width: 720 }, [
  node('Box', { var: 'headBox', left: 0, right: 0, top: 0, bottom: BAR + TABLE }),
  node('Box', { var: 'tableBox', x: 0, width: 720, bottom: BAR, height: TABLE }, [
    node('Image', { skin: 'ui/bg/circle/card_table.jpg', x: 0, y: 0, width: 720, height: TABLE }),
    node('Box', { var: 'cardBox', x: 18, y: 36, width: 684, height: 456 }),
    label({ var: 'hintLabel', fontSize: 24, color: onDark.text, centerX: 0, y: 504, height: 76 }),
    button({ var: 'chooseBtn', label: '選擇終極獎勵', centerX: 0, y: 502 }),
    button({ var: 'nextBtn', label: '前往下一層', centerX: 0, y: 502, visible: false }),
    plate({ centerX: 0, y: -26, width: 236, height: 52 }),
    label({ var: 'floorLabel', font: 'title', fontSize: 26, color: gold[100], centerX: 0, y: -26, height: 52 }),
  ]),
]);
