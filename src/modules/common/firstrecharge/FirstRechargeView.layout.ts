/*
 * Lays out the window from top to bottom: poster with banner and heart, tier tabs, a row of awards
 * that scrolls sideways, and the button. The list lies 2 inside its well on every side.
 */
import { button, list, node, posterFrame, tabBar, well } from '@/component/layout';

export default posterFrame(
  { title: '首次儲值', mark: '禮', poster: 'ui/bg/poster/first.png', posterHeight: 600, height: 1040 },
  [
    node('Box', { var: 'bannerBox', x: 44, y: 64 }),
    node('Image', { var: 'heart', x: 470, y: 150, width: 84, height: 84, anchorX: 0.5, anchorY: 0.5 }),
    tabBar({ x: 40, y: 624, width: 592, hScrollBarSkin: '' }),
    well({ x: 24, y: 686, width: 624, height: 208 }),
    list({
      var: 'awardList',
      x: 26,
      y: 688,
      width: 620,
      height: 204,
      repeatY: 1,
      spaceX: 10,
      margin: '16,12,0,12',
      scroll: 'x',
    }),
    button({ var: 'receiveBtn', centerX: 0, width: 280, bottom: 44 }),
  ],
);
