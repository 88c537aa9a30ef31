import { bar, gold, node, posterFrame, title } from '@/component/layout';

export default posterFrame(
  { title: '我的層主', mark: '樹', poster: 'ui/bg/yama_poster_seat.png', posterHeight: 300, height: 680 },
  [
    title({ var: 'nameLabel', fontSize: 28, centerX: 0, y: 326, height: 40 }),
    bar({ var: 'timeBar', x: 96, y: 376, width: 480, height: 30 }),
    title({ text: '層主變化', fontSize: 22, color: gold[700], centerX: 0, y: 424, height: 32 }),
    node('Box', { var: 'recordBox', x: 24, y: 462, width: 624, height: 180 }),
  ],
);
