import {
  checkBox,
  gold,
  iconButton,
  node,
  onDark,
  onPaper,
  panel,
  roundButton,
  smallButton,
  title,
  veil,
} from '@/component/layout';
import { eventBoard, TABS } from '../festivalPage';

const PANEL = { bottom: TABS + 12, height: 318 };
const FOOT = PANEL.bottom + PANEL.height;

/** The eggs stand on the painting's table; higher stages show more of the hall above them. */
export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/festival/eggs.jpg', left: 0, bottom: 0 }),
  node('Sprite', { var: 'strings', x: 360, y: 116 }),
  eventBoard('砸金蛋'),
  node('Box', { var: 'itemBox', x: 16, y: 30, width: 176, height: 40 }),
  iconButton('rule', { var: 'ruleBtn', right: 20, y: 20 }),
  roundButton({ var: 'questsBtn', skin: 'ui/festival/entry_scroll.png', label: '任務', right: 16, top: 104 }),
  roundButton({ var: 'giftBtn', skin: 'ui/festival/entry_box.png', label: '禮包', right: 16, top: 212 }),
  node('Box', { var: 'promptBox', centerX: 0, bottom: FOOT + 380, width: 320, height: 44 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ text: '請選擇一個蛋砸開', fontSize: 25, color: gold[100], centerX: 0, height: 42 }),
  ]),
  node('Box', { var: 'eggBox', x: 54, bottom: FOOT + 100, width: 612, height: 250 }),
  node('Box', { right: 14, bottom: FOOT + 6, width: 156, height: 46 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    checkBox({ var: 'skipBox', label: '跳過動畫', labelColors: onDark.text, x: 10, y: 9 }),
  ]),
  node('Box', { x: 14, ...PANEL, width: 692 }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL.height }),
    node('Box', { x: 28, y: 22, width: 212, height: 126 }, [
      title({ var: 'typeLabel', fontSize: 24, color: onPaper.text, x: 0, height: 32 }),
      node('Box', { var: 'typeBox', x: 0, y: 38, width: 88, height: 88 }),
      smallButton({ var: 'switchBtn', label: '更換', x: 100, y: 56 }),
    ]),
    node('Box', { var: 'remindBox', x: 270, y: 22, width: 346, height: 32 }),
    iconButton('rule', { var: 'tipBtn', width: 40, height: 40, x: 622, y: 18 }),
    node('Box', { var: 'specialBox', x: 270, y: 60, width: 394, height: 88 }),
    node('Box', { var: 'stageBox', x: 24, y: 188, width: 644, height: 114 }),
  ]),
]);
