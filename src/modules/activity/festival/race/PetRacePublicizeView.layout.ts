import { button, heading, node, onPaper, roundButton, scrollPanel, title, well } from '@/component/layout';
import { festivalPage } from '../festivalPage';

export default festivalPage(470, [
  title({ var: 'dateLabel', fontSize: 24, color: onPaper.number, centerX: 0, y: 18, height: 36 }),
  well({ x: 28, y: 60, width: 636, height: 150 }),
  scrollPanel({ var: 'activityDesc', x: 44, y: 72, width: 606, height: 126 }),
  heading({ text: '下一場比賽', left: 0, right: 0, y: 226 }),
  title({ var: 'nextLabel', fontSize: 36, color: onPaper.bad, centerX: 0, y: 262, height: 50 }),
  node('Sprite', { var: 'guessCount', x: 60, y: 326 }),
  node('Sprite', { var: 'ticketCount', x: 368, y: 324 }),
  button({ var: 'goBtn', label: '前往賽場', centerX: 0, y: 378 }),
  roundButton({ var: 'shopBtn', skin: 'ui/festival/entry_stall.png', label: '商店', x: 36, y: 370 }),
  roundButton({ var: 'taskBtn', skin: 'ui/festival/entry_scroll.png', label: '任務', x: 136, y: 370 }),
  roundButton({ var: 'rankBtn', skin: 'ui/festival/entry_scroll.png', label: '紀錄', x: 576, y: 370 }),
]);
