import {
  bar,
  gold,
  ink,
  label,
  node,
  onDark,
  onPaper,
  paper,
  plate,
  redDot,
  skin,
  title,
  veil,
} from '@/component/layout';

const [width, height] = [680, 300];

export default node('View', { width, height }, [
  node('Image', { var: 'bg', x: 0, y: 0, width, height }),
  skin('wareCover', { var: 'maskView', x: 0, y: 0, width, height, alpha: 0.6 }),
  node('Box', { var: 'iconBg', x: 26, y: 28 }),
  title({
    var: 'nameLabel',
    fontSize: 40,
    color: paper[50],
    stroke: 7,
    strokeColor: ink[900],
    x: 144,
    y: 52,
    height: 56,
  }),
  node('Box', { var: 'usedImg', x: 30, y: 158, width: 108, height: 48, rotation: -6 }, [
    skin('doneSlip', { x: 0, y: 0, width: 108, height: 48 }),
    title({ text: '使用中', fontSize: 24, color: onPaper.bad, centerX: 0, height: 48 }),
  ]),
  node('Box', { var: 'barView', x: 20, y: 234, width: 640, height: 48 }, [
    veil({ x: 0, y: 0, width: 640, height: 48 }),
    label({ text: '熟練度', color: onDark.text, x: 20, height: 48 }),
    bar({ var: 'expBar', x: 104, y: 11, width: 516 }),
  ]),
  node('Box', { var: 'lockView', centerX: 0, y: 222, width: 400, height: 58 }, [
    plate({ left: 0, right: 0, y: 0, height: 58 }),
    skin('lock', { x: 26, y: 12 }),
    title({ var: 'lockText', color: gold[100], x: 68, height: 58 }),
  ]),
  redDot({ var: 'tipView', x: width - 22, y: -8 }),
]);
