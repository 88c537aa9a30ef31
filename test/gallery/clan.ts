import {
  backButton,
  bar,
  board,
  bottomBar,
  featureTabs,
  fullFrame,
  label,
  list,
  node,
  panel,
  rowHead,
  sealMark,
  smallButton,
  title,
  titleBar,
} from '@/component/layout';
import { gold, onDark, onPaper } from '@/component/layout/tokens';

const fact = (name: string, value: string, y: number, color = onDark.number) => [
  label({ text: name, color: onDark.soft, x: 196, y }),
  label({ text: value, fontSize: 24, bold: true, color, x: 254, y: y - 1 }),
];
const column = (text: string, x: number) => title({ text, fontSize: 24, color: gold[100], centerX: x, centerY: 0 });

export const clan = fullFrame({ backdrop: 'ui/bg/clan.jpg', paperFrom: 480 }, [
  titleBar({ title: '仙盟大殿', mark: '盟' }),
  board({ x: 20, y: 110, width: 440, height: 330 }),
  title({ text: '18級', color: onDark.number, x: 50, y: 270, width: 120, align: 'center' }),
  ...fact('名字', '聽雨樓', 139, onDark.text),
  ...fact('戰力', '1,286萬', 181),
  ...fact('人數', '38/45', 223),
  ...fact('活躍', '9,420', 265),
  label({ text: '盟內經驗', fontSize: 20, color: onDark.soft, x: 40, y: 328 }),
  bar({ var: 'expBar', value: 0.64, label: '32,000/50,000', x: 130, y: 326, width: 310 }),
  smallButton({ label: '管理', kind: 'secondary', x: 40, y: 370, width: 190 }),
  smallButton({ label: '招募', x: 250, y: 370, width: 190 }),
  panel({ x: 14, y: 462, width: 692, height: 140 }),
  sealMark({ text: '告', size: 46, x: 37, y: 509 }),
  label({
    var: 'noticeLabel',
    text: '今晚戌時盟戰，請各位於酉時三刻前佈好陣。\n新入盟者先領福利，再去後山餵守護獸。',
    fontSize: 23,
    leading: 8,
    color: onPaper.number,
    x: 100,
    y: 462,
    height: 140,
  }),
  panel({ left: 14, right: 14, top: 618, bottom: 122 }),
  node('Box', { x: 34, y: 636, width: 652, height: 46 }, [
    rowHead({ x: 0, y: 0, width: 652, height: 46 }),
    column('成員', -170),
    column('戰力', 12),
    column('貢獻', 140),
    column('狀態', 258),
  ]),
  list({ var: 'memberList', left: 34, right: 34, top: 690, bottom: 136, margin: '2,0,2,0', spaceY: 8 }),
  bottomBar([backButton(), featureTabs({ x: 272, spaceX: 12 })]),
]);
