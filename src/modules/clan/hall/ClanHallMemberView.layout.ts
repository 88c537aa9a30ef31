import {
  bar,
  board,
  label,
  list,
  node,
  onDark,
  onPaper,
  panel,
  scrollPanel,
  sealMark,
  smallButton,
  title,
} from '@/component/layout';
import { columnTitles } from '../columnTitles';

const fact = <const Var extends string>(name: Var, text: string, y: number) =>
  node('Box', { x: 166, y, width: 280, height: 40 }, [
    label({ text, color: onDark.soft, height: 40 }),
    label({ var: name, fontSize: 24, bold: true, color: onDark.number, x: 112, height: 40 }),
  ]);

export default node('View', { width: 720 }, [
  node('Image', { skin: 'clan/bg/hall.jpg' }),
  board({ x: 20, y: 110, width: 440, height: 330 }),
  node('Image', { skin: 'clan/ring.png', x: 36, y: 134, width: 120, height: 120 }),
  node('Image', { var: 'badgeImg', x: 48, y: 148, width: 96, height: 96 }),
  title({ var: 'levelLabel', color: onDark.number, x: 36, y: 262, width: 120, height: 36, align: 'center' }),
  fact('nameLabel', '仙盟名字：', 132),
  fact('fcLabel', '仙盟戰力：', 174),
  fact('membersLabel', '仙盟人數：', 216),
  fact('vitalityLabel', '仙盟活躍：', 258),
  label({ text: '仙盟經驗', fontSize: 20, color: onDark.soft, x: 40, y: 318, height: 26 }),
  bar({ var: 'bar', value: 0, x: 130, y: 318, width: 310 }),
  smallButton({ var: 'guanliBtn', label: '管理', x: 40, y: 366, width: 190 }),
  smallButton({ var: 'hornBtn', label: '修改公告', kind: 'secondary', x: 250, y: 366, width: 190 }),

  panel({ x: 14, y: 462, width: 692, height: 140 }),
  sealMark({ text: '告', size: 46, x: 37, y: 509 }),
  scrollPanel({ var: 'hornPanel', x: 100, y: 478, width: 580, height: 108 }, [
    label({ var: 'hornLabel', color: onPaper.number, width: 580, wordWrap: true, leading: 6 }),
  ]),

  panel({ left: 14, right: 14, top: 618, bottom: 122 }),
  columnTitles(636, { 成員: 156, 戰力: 348, 貢獻: 466, 狀態: 582 }),
  list({ var: 'professionList', left: 32, right: 32, top: 690, bottom: 138, margin: '2,2,2,2', spaceY: 8 }),
]);
