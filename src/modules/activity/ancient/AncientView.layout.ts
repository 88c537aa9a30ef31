import { backButton, barButton, bottomBar, button, label, list, node, plate, veil } from '@/component/layout';
import { gold, onDark } from '@/component/layout/tokens';

const BAR = 106;
const BOARD = 712;

/** The ground that is dug lies above the bar, and the painting takes what the stage has to spare. */
export default node('View', { width: 720 }, [
  node('Box', { var: 'headBox', left: 0, right: 0, top: 0, bottom: BAR + BOARD }),
  node('Box', { var: 'cellBg', x: 0, width: 720, bottom: BAR, height: BOARD }, [
    node('Image', { skin: 'ui/bg/ancient_ground.jpg', x: 0, y: 0, width: 720, height: BOARD }),
    list({ var: 'cellList', x: 18, y: 16, width: 684, height: 684, repeatX: 6, scroll: 'none' }),
    node('Sprite', { var: 'effectLayer', x: 18, y: 16 }),
    node('Box', { var: 'selectBox', x: 0, y: 0, width: 720, height: BOARD }, [
      veil({ x: 110, y: 204, width: 500, height: 268 }),
      label({ text: '選一件想從本層挖出的寶物', fontSize: 26, color: onDark.text, centerX: 0, y: 222, height: 40 }),
      button({ var: 'selectAwardBtn', label: '設定大獎', centerX: 0, y: 352 }),
    ]),
    plate({ centerX: 0, y: -26, width: 236, height: 52 }),
    label({ var: 'floorLabel', font: 'title', fontSize: 26, color: gold[100], centerX: 0, y: -26, height: 52 }),
  ]),
  bottomBar([
    backButton(),
    barButton({ var: 'acquireBtn', skin: 'ui/ancient/entry_scroll.png', label: '每日任務', right: 160 }),
    barButton({ var: 'giftBtn', skin: 'ui/ancient/entry_box.png', label: '挖掘禮包', right: 24 }),
  ]),
]);
