import { button, label, node, onPaper, posterFrame } from '@/component/layout';

export default posterFrame(
  { title: '每日獎勵', mark: '試', poster: 'ui/bg/tower_produce.png', posterHeight: 300, height: 640 },
  [
    node('Sprite', { var: 'txtView', x: 36, y: 326, width: 600, height: 40 }),
    node('Sprite', { var: 'awardBox', y: 378, x: 284 }),
    label({ var: 'levelLabel', fontSize: 20, color: onPaper.soft, centerX: 0, y: 490, height: 30 }),
    button({ var: 'yesBtn', label: '領 取', centerX: 0, bottom: 34 }),
  ],
);
