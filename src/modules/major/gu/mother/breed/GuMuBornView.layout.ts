import { button, node, onPaper, panel, roundButton, skin, title } from '@/component/layout';
import { FOOT, filling } from '../../layoutParts';

const [MARGIN, HEIGHT] = [14, 300];
const PAPER = 720 - 2 * MARGIN;
const [HEART, CLOUD] = [480, 640];

const middle = { anchorX: 0.5, anchorY: 0.5 };

const digits = <const Var extends string>(name: Var, x: number) =>
  node('Box', { x, y: 0, width: 92, height: 66 }, [
    skin('plate', { x: 0, y: 0, width: 92, height: 66 }),
    node('Box', { var: name, x: 0, y: 0, width: 92, height: 62 }),
  ]);

const colon = (x: number) =>
  title({ text: '：', fontSize: 34, color: onPaper.number, align: 'center', x, y: 0, width: 40, height: 60 });

export default node('View', { ...filling }, [
  node('Box', { var: 'heartBg', x: (720 - HEART) / 2, width: HEART, height: HEART }, [
    node('Image', {
      var: 'iconBg',
      skin: 'ui/gu/born_ring.png',
      x: 240,
      y: 240,
      width: HEART,
      height: HEART,
      ...middle,
    }),
    node('Image', { skin: 'ui/gu/born_nest.png', x: 0, y: 0, width: HEART, height: HEART }),
    node('Image', {
      var: 'heartView',
      skin: 'ui/gu/born_heart.png',
      x: 240,
      y: 240,
      width: 200,
      height: 200,
      ...middle,
    }),
  ]),
  node('Image', { var: 'cloudBg', skin: 'ui/gu/born_cloud.png', x: (720 - CLOUD) / 2, width: CLOUD, height: HEART }),
  node('Sprite', { var: 'lightBox' }),
  roundButton({
    var: 'previewBtn',
    skin: 'ui/gu/btn_award.png',
    label: '獎勵預覽',
    right: 28,
    bottom: FOOT + HEIGHT + 26,
  }),
  roundButton({ var: 'rumorBtn', skin: 'ui/gu/btn_rumor.png', label: '傳聞', x: 28, bottom: FOOT + HEIGHT + 26 }),
  node('Box', { var: 'bubbleBox', x: 205, bottom: FOOT + HEIGHT + 40, width: 310, height: 62 }, [
    skin('bubble', { x: 0, y: 0, width: 310, height: 62 }),
  ]),
  node('Box', { x: MARGIN, width: PAPER, bottom: FOOT, height: HEIGHT }, [
    panel({ x: 0, y: 0, width: PAPER, height: HEIGHT }),
    node('Box', { var: 'titleBox', x: 0, y: 22, width: PAPER, height: 44 }),
    node('Box', { var: 'timeBox', x: (PAPER - 356) / 2, y: 78, width: 356, height: 66 }, [
      digits('hourBox', 0),
      colon(92),
      digits('minuteBox', 132),
      colon(224),
      digits('secondBox', 264),
    ]),
    node('Box', { var: 'costBox', x: 0, y: 158, width: PAPER, height: 34 }),
    button({ var: 'fastBtn', label: '快速完成', pays: true, x: (PAPER - 240) / 2, y: 196, width: 240 }),
    button({ var: 'receiveBtn', label: '收取靈蠱', x: (PAPER - 260) / 2, y: 130, width: 260 }),
  ]),
]);
