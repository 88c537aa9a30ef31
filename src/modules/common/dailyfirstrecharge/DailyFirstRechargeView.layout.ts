import { button, node, posterFrame, tabBar, veil, well } from '@/component/layout';

export default posterFrame(
  { title: '今日儲值', mark: '儲', poster: 'ui/bg/poster/today.png', posterHeight: 380, height: 790 },
  [
    veil({ x: 28, y: 336, width: 280, height: 44 }),
    node('Box', { var: 'paidBox', x: 44, y: 336, width: 248, height: 44 }),
    tabBar({ x: 40, y: 404, width: 592, hScrollBarSkin: '' }),
    well({ x: 24, y: 466, width: 624, height: 168 }),
    node('Box', { var: 'needBox', x: 40, y: 478, width: 592, height: 38 }),
    node('Box', { var: 'awardBox', x: 40, y: 528, width: 592, height: 92 }),
    button({ var: 'rechargeBtn', label: '前往儲值', centerX: 0, width: 280, bottom: 44 }),
    button({ var: 'receiveBtn', label: '領取', centerX: 0, width: 280, bottom: 44 }),
  ],
);
