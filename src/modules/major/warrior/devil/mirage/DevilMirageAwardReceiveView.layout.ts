import { button, heading, node, posterFrame } from '@/component/layout';

export default posterFrame(
  { title: '每日獎勵', mark: '魄', poster: 'ui/bg/devil_award_bg.png', posterHeight: 300, height: 690 },
  [
    heading({ var: 'dayLabel', text: '今日可領', x: 0, y: 330, width: 672 }),
    node('HBox', { var: 'awardBox', centerX: 0, y: 376, height: 134, space: 28 }),
    node('Box', { var: 'noteBox', x: 24, y: 520, width: 624, height: 36 }),
    button({ var: 'receiveBtn', label: '免費領取', centerX: 0, y: 576 }),
    button({ var: 'buyBtn', label: '購買', pays: true, centerX: 0, y: 576 }),
    node('Box', { var: 'spentBox', x: 24, y: 576, width: 624, height: 76 }),
  ],
);
