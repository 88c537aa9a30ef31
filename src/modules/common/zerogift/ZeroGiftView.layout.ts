import { button, node, posterFrame, tabBar, well } from '@/component/layout';

export default posterFrame(
  { title: '零元禮包', mark: '返', poster: 'ui/bg/poster/zero.png', posterHeight: 380, height: 840 },
  [
    tabBar({ x: 36, y: 404, width: 602, hScrollBarSkin: '' }),
    well({ x: 24, y: 466, width: 624, height: 220 }),
    node('Box', { var: 'awardBox', x: 40, y: 498, width: 592, height: 104 }),
    node('Box', { var: 'noteBox', x: 40, y: 622, width: 592, height: 44 }),
    button({ var: 'buyBtn', pays: true, centerX: 0, width: 280, bottom: 48 }),
    button({ var: 'receiveBtn', centerX: 0, width: 280, bottom: 48 }),
    node('Box', { var: 'stampBox', x: 336, y: 752 }),
  ],
);
