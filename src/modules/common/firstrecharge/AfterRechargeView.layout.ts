/*
 * Lays out the pack's window: empty boxes over the poster, which the view fills by code, then the
 * awards and the buy button. With a poster 560 high, the heading at 594 is the first thing below
 * it.
 */
import { button, heading, node, posterFrame } from '@/component/layout';

export default posterFrame(
  { title: '首儲回禮', mark: '禮', poster: 'ui/bg/poster/after.png', posterHeight: 560, height: 920 },
  [
    node('Box', { var: 'kindBox', x: 42, y: 84, width: 230, height: 64 }),
    node('Box', { var: 'nameBox', x: 44, y: 150, width: 210, height: 40 }),
    node('Box', { var: 'worthBox', x: 44, y: 350, width: 200, height: 44 }),
    node('Box', { var: 'percentBox', x: 40, y: 392, width: 230, height: 90 }),
    node('Box', { var: 'timeBox', x: 40, y: 526 }),
    heading({ text: '禮包內含', x: 0, width: 672, y: 594 }),
    node('Box', { var: 'awardBox', x: 36, y: 646, width: 600, height: 104 }),
    button({ var: 'buyBtn', centerX: 0, width: 280, bottom: 48 }),
  ],
);
