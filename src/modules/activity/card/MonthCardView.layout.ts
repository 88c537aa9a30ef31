/*
 * Arranges the month card page: the remaining time on top, the awards for buying and for each day
 * side by side, and the buttons at the foot. The view fills the boxes and decides which buttons
 * are seen.
 */
import { activityPage, button, gold, iconButton, node, skin, smallButton, title } from '@/component/layout';

/**
 * The two panels run from x 32 to 338 and from 354 to 660. The four lower buttons share one row
 * and would overlap, so the view shows activateBtn alone, upgradeBtn with awardBtn, or
 * finalReceiveBtn alone.
 */
export default activityPage({ height: 470 }, [
  node('Box', { var: 'timeBox', x: 96, y: 30, width: 500, height: 50 }),
  iconButton('rule', { var: 'ruleBtn', right: 32, y: 28 }),
  skin('wareCard', { x: 32, y: 100, width: 306, height: 222 }),
  title({ text: '購買立得', color: gold[100], x: 32, width: 306, y: 100, height: 46, align: 'center' }),
  node('Box', { var: 'buyAwardBox', x: 44, y: 166, width: 282, height: 104 }),
  node('Box', { var: 'buyNoteBox', x: 44, y: 278, width: 282, height: 30 }),
  skin('wareCard', { x: 354, y: 100, width: 306, height: 222 }),
  title({ text: '每日可領', color: gold[100], x: 354, width: 306, y: 100, height: 46, align: 'center' }),
  node('Box', { var: 'dailyAwardBox', x: 366, y: 166, width: 282, height: 104 }),
  node('Box', { var: 'dailyNoteBox', x: 366, y: 278, width: 282, height: 30 }),
  smallButton({ var: 'infoBtn', label: '詳情', kind: 'secondary', x: 32, y: 32, width: 92, height: 46, labelSize: 21 }),
  button({ var: 'activateBtn', centerX: 0, width: 300, bottom: 40 }),
  button({ var: 'upgradeBtn', label: '升級', kind: 'secondary', x: 75, bottom: 40 }),
  button({ var: 'awardBtn', x: 397, bottom: 40 }),
  button({ var: 'finalReceiveBtn', centerX: 0, width: 300, bottom: 40 }),
]);
