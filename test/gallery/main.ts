import {
  bottomBar,
  featureRound,
  featureTabs,
  label,
  node,
  resourceBar,
  sealMark,
  skin,
  title,
  veil,
} from '@/component/layout';
import { onDark } from '@/component/layout/tokens';

export const featureButton = node('View', { width: 72, height: 92 }, [
  featureRound({ x: 0, y: 0 }),
  node('Image', { var: 'icon', x: 9, y: 7, width: 54, height: 54 }),
  title({ var: 'nameLabel', fontSize: 21, color: onDark.text, stroke: 5, strokeColor: '#1A1D26', centerX: 0, y: 62 }),
  skin('redDot', { var: 'dot', right: -4, y: -2 }),
]);

const resource = (icon: string, count: string, x: number) => [
  resourceBar({ x, y: 24, width: 138, height: 38 }),
  node('Image', { skin: icon, x: x - 4, y: 21, width: 44, height: 44 }),
  label({ text: count, fontSize: 21, bold: true, color: onDark.text, x: x + 42, y: 24, height: 38 }),
  skin('plus', { x: x + 108, y: 30 }),
];

export const main = node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/ferry.jpg' }),
  node('Image', { skin: 'head/role/2@2x.png', x: 18, y: 22, width: 80, height: 80 }),
  skin('headFrame', { x: 18, y: 22, width: 80, height: 80 }),
  skin('levelTag', { x: 66, y: 88 }),
  label({
    text: '48',
    fontSize: 18,
    bold: true,
    color: onDark.text,
    x: 66,
    y: 88,
    width: 40,
    height: 24,
    align: 'center',
  }),
  veil({ x: 108, y: 18, width: 170, height: 70 }),
  title({ text: '沈青梧', fontSize: 23, color: onDark.text, x: 122, y: 26 }),
  label({ text: '戰力 86.4萬', fontSize: 19, bold: true, color: onDark.number, x: 122, y: 56 }),
  ...resource('item/10100002@2x.png', '12.8萬', 290),
  ...resource('item/10100001@2x.png', '3,260', 434),
  ...resource('item/10100003@2x.png', '86', 578),
  veil({ x: 14, y: 136, width: 330, height: 96 }),
  sealMark({ text: '主', size: 36, x: 28, y: 166 }),
  title({ text: '渡口的失蹤者', fontSize: 25, color: onDark.text, x: 78, y: 151 }),
  label({ text: '與船夫老鄭交談', fontSize: 21, color: onDark.good, x: 78, y: 189 }),
  node('List', { var: 'rightList', right: 20, y: 94, repeatX: 1, spaceY: 10 }),
  node('List', { var: 'leftList', x: 20, y: 264, repeatX: 1, spaceY: 10 }),
  veil({ x: 14, bottom: 124, width: 420, height: 54 }),
  label({ text: '阿蘅：今晚盟戰，還差兩人。', fontSize: 21, color: onDark.text, x: 34, bottom: 124, height: 54 }),
  bottomBar([featureTabs({ x: 12, spaceX: 13.5 })]),
]);
