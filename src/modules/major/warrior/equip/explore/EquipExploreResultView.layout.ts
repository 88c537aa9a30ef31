/*
 * Frames the exploration result: place, stamina and progress at the head, the record in the
 * middle, cost and buttons below. The boxes are empty and get their content from the view. The
 * scroll panel lies 12 inside its well on each side, so the two must change together.
 */
import { bar, button, node, popupFrame, scrollPanel, title, well } from '@/component/layout';
import { staminaBar } from './layoutParts';

export default popupFrame({ title: '遊歷江湖', mark: '遊', height: 980 }, [
  title({ var: 'placeLabel', fontSize: 32, x: 44, y: 60, height: 44 }),
  staminaBar({ right: 36, y: 60 }),
  node('Box', { var: 'awardBox', x: 44, y: 124 }),
  node('Box', { var: 'targetBox', x: 326, y: 124, width: 306, height: 36 }),
  bar({ var: 'progressBar', x: 326, y: 170, width: 306, height: 30, color: 'Green' }),
  well({ x: 24, y: 228, width: 624, height: 576 }),
  scrollPanel({ var: 'recordPanel', x: 36, y: 240, width: 600, height: 552 }),
  node('Box', { var: 'costBox', x: 80, y: 816, width: 220, height: 36 }),
  button({ var: 'exploreBtn', kind: 'secondary', pays: true, x: 80, y: 860 }),
  button({ var: 'completeBtn', label: '關閉', x: 372, y: 860 }),
]);
