import { button, node, posterFrame, veil, well } from '@/component/layout';

export default posterFrame(
  { title: '開服儲值', mark: '儲', poster: 'ui/bg/poster/open.png', posterHeight: 380, height: 760 },
  [
    veil({ x: 28, y: 336, width: 336, height: 44 }),
    node('Box', { var: 'dayBox', x: 36, y: 336, width: 320, height: 44 }),
    node('Box', { var: 'needBox', x: 40, y: 410, width: 592, height: 40 }),
    well({ x: 24, y: 460, width: 624, height: 144 }),
    node('Box', { var: 'awardBox', x: 40, y: 480, width: 592, height: 104 }),
    button({ var: 'rechargeBtn', label: '前往儲值', centerX: 0, width: 280, bottom: 44 }),
    button({ var: 'receiveBtn', label: '領取', centerX: 0, width: 280, bottom: 44 }),
    node('Box', { var: 'stampBox', x: 336, y: 676 }),
  ],
);
