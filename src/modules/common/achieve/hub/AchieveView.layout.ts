import {
  backButton,
  bar,
  board,
  bottomBar,
  gold,
  heading,
  list,
  node,
  onDark,
  panel,
  skin,
  title,
  titleBar,
} from '@/component/layout';

const PAPER = { bottom: 122, height: 548 };
const ABOVE = PAPER.bottom + PAPER.height + 12;

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/achieve_bg.jpg', x: 0, bottom: 0, width: 720, height: 1580 }),
  node('Box', { var: 'pondBox', x: 360, bottom: 1010, width: 1, height: 1 }),
  node('Sprite', { var: 'snowBox', x: 0, y: 84 }),
  titleBar({ title: '成就總覽', mark: '成' }),
  node('Box', { var: 'upperBox', x: 14, bottom: ABOVE, width: 692, height: 192, mouseThrough: true }, [
    node('Box', { var: 'levelBox', x: 0, y: 0, width: 692, height: 88 }, [
      board({ x: 0, y: 8, width: 572, height: 76 }),
      skin('stepOn', { x: 12, y: -4, width: 92, height: 92 }),
      title({
        var: 'levelLabel',
        x: 12,
        y: 8,
        width: 92,
        height: 46,
        fontSize: 38,
        align: 'center',
        color: onDark.text,
      }),
      title({ text: '級', x: 12, y: 52, width: 92, height: 22, fontSize: 18, align: 'center', color: gold[100] }),
      title({ text: '成就等級', color: gold[100], fontSize: 24, x: 116, y: 8, height: 76 }),
      bar({ var: 'expBar', x: 226, y: 33, width: 320 }),
      node('Box', { var: 'awardBox', x: 586, y: -10, width: 100, height: 96 }),
    ]),
    node('Box', { var: 'stripBox', x: 0, y: 96, width: 692, height: 96, mouseThrough: true }),
  ]),
  node('Box', { x: 14, width: 692, ...PAPER }, [
    panel({ x: 0, y: 0, width: 692, height: PAPER.height }),
    list({
      var: 'entryList',
      scroll: 'none',
      x: 24,
      y: 24,
      width: 644,
      height: 218,
      repeatX: 3,
      spaceX: 10,
      spaceY: 10,
    }),
    heading({ text: '仙人指路', x: 0, y: 254, width: 692 }),
    list({
      var: 'cdList',
      x: 24,
      y: 292,
      width: 644,
      height: 236,
      repeatX: 2,
      spaceX: 8,
      spaceY: 8,
      margin: '2,2,2,2',
    }),
  ]),
  bottomBar([backButton(), node('Box', { var: 'featureBox', right: 20, y: 12, width: 188, height: 88 })]),
]);
