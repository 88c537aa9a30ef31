/*
 * Places the parts of a contest page, from the painting at the back to the panel at the foot. Many
 * boxes are empty here and get their content from the view, which also sets the height of
 * `bodyView` and `nameView`, so these have no vertical position. `useBtn` and `cancelBtn` share
 * one spot, and the view shows one of them at a time.
 */
import {
  button,
  checkBox,
  gold,
  iconButton,
  node,
  onDark,
  panel,
  plate,
  roundButton,
  title,
  veil,
} from '@/component/layout';
import { eventBoard, TABS } from '../festivalPage';

/**
 * The panel floats 12 above the tabs; its numbers are also spread into `bottomBg`.
 */
const PANEL = { bottom: TABS + 12, height: 236 };
/**
 * The line on which the buttons stand, 12 above the panel: TABS + 12 + 236 + 12, which is TABS +
 * 260. A taller panel lifts buttons, cost and the ruler's foot together.
 */
const FOOT = PANEL.bottom + PANEL.height + 12;

/** The painting stands on the stage's foot; higher stages show more of its sky. */
export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', left: 0, bottom: 0 }),
  node('Sprite', { var: 'bodyView', x: 394 }),
  eventBoard(),
  node('Box', { var: 'itemBox', x: 16, y: 30, width: 176, height: 40 }),
  iconButton('rule', { var: 'ruleBtn', right: 20, y: 20 }),
  roundButton({ var: 'rankBtn', skin: 'ui/festival/entry_podium.png', label: '排行', right: 16, top: 104 }),
  roundButton({ var: 'boxBtn', skin: 'ui/festival/entry_box.png', label: '獎勵', right: 16, top: 212 }),
  node('Box', { var: 'boxTipBg', right: 8, top: 310, width: 164, height: 40 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'boxTip', x: 8, y: 0, width: 148, height: 40 }),
  ]),
  node('Box', { var: 'rulerBox', x: 12, top: 150, width: 116, bottom: FOOT + 12 }),
  node('Box', { var: 'nameView', centerX: 34, width: 200, height: 44 }, [
    plate({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'nameLabel', fontSize: 25, color: gold[100], centerX: 0, height: 42 }),
  ]),
  node('Box', { var: 'costBox', centerX: 12, bottom: FOOT + 78, width: 160, height: 34 }),
  button({ var: 'useBtn', pays: true, centerX: 12, bottom: FOOT }),
  button({ var: 'cancelBtn', kind: 'secondary', label: '取消使用', centerX: 12, bottom: FOOT }),
  node('Box', { var: 'autoBox', right: 10, bottom: FOOT + 12, width: 200, height: 50 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    checkBox({ var: 'continueBox', labelColors: onDark.text, x: 12, y: 11 }),
  ]),
  node('Box', { var: 'bottomBg', x: 14, ...PANEL, width: 692 }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL.height }),
    node('Box', { var: 'heightView', x: 34, y: 18, width: 300, height: 40 }),
    node('Box', { var: 'myScoreView', x: 358, y: 18, width: 300, height: 40 }),
    node('Box', { var: 'awardPanel', x: 24, y: 70, width: 644, height: 114 }),
    node('Box', { var: 'infoView', x: 30, y: 186, width: 632, height: 34 }),
  ]),
]);
