/*
 * Places the day's task list on a festival page, with a note for an empty list, the button to
 * choose and a sprite that holds the stamp.
 */
import { button, emptyNote, heading, list, node } from '@/component/layout';
import { festivalPage } from '../festivalPage';

export default festivalPage(784, [
  heading({ text: '每日可任選一種獎勵', x: 0, width: 692, y: 26 }),
  list({ var: 'itemList', x: 24, y: 72, width: 644, height: 596, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無獎勵', centerX: 0, centerY: -40 }),
  button({ var: 'receiveBtn', label: '選擇獎勵', centerX: 0, bottom: 26 }),
  node('Sprite', { var: 'receivedImg', x: 346, y: 720 }),
]);
