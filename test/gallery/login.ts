import { button, checkBox, label, node, sealMark, title, veil } from '@/component/layout';
import { gold, onDark, onPaper } from '@/component/layout/tokens';

export const login = node('View', { width: 720 }, [
  node('Image', { skin: 'login/bg/1.jpg' }),
  sealMark({ text: '墨', size: 54, x: 591, y: 493 }),
  node('List', { var: 'leftList', x: 22, y: 34, repeatX: 1, spaceY: 12 }),
  veil({ x: 120, bottom: 322, width: 480, height: 88 }),
  label({ text: '流暢', color: onDark.good, x: 184, bottom: 322, height: 88 }),
  title({ text: '十二服·煙雨渡', fontSize: 30, color: onDark.text, centerX: 0, bottom: 322, height: 88 }),
  label({ text: '換服', color: gold[300], right: 148, bottom: 322, height: 88 }),
  button({ label: '進入江湖', labelSize: 40, centerX: 0, bottom: 192, width: 320, height: 96 }),
  checkBox({
    label: '我已閱讀並同意《用戶協議》與《隱私政策》',
    labelSize: 20,
    labelColors: onPaper.text,
    selected: true,
    x: 128,
    bottom: 116,
  }),
  label({ text: '適度遊戲，注意休息　　版本 1.0.0', fontSize: 18, color: onPaper.soft, centerX: 0, bottom: 44 }),
]);
