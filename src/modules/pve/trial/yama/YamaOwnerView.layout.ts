import { bar, button, gold, label, node, onPaper, posterFrame, title } from '@/component/layout';

export default posterFrame(
  { title: '挑戰層主', mark: '樹', poster: 'ui/bg/yama_poster_seat.png', posterHeight: 300, height: 800 },
  [
    title({ var: 'nameLabel', fontSize: 28, centerX: 0, y: 326, height: 40 }),
    label({ var: 'fcLabel', color: onPaper.number, centerX: 0, y: 364, height: 30 }),
    bar({ var: 'timeBar', x: 96, y: 408, width: 480, height: 30 }),
    title({ text: '本層每日獎勵', fontSize: 22, color: gold[700], centerX: 0, y: 456, height: 32 }),
    node('Box', { var: 'awardBox', x: 86, y: 496, width: 500, height: 96 }),
    node('Sprite', { var: 'cdBox', y: 614 }),
    label({ var: 'restLabel', fontSize: 20, color: onPaper.soft, centerX: 0, y: 654, height: 28 }),
    button({ var: 'attackBtn', label: '挑戰', centerX: 0, bottom: 32 }),
  ],
);
