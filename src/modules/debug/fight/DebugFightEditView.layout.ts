import { board, checkBox, input, label, node, onDark, smallButton } from '@/component/layout';

const rows = [12, 70, 128];
const text = { height: 50, fontSize: 21, color: onDark.text } as const;
const rate = { width: 84, height: 50, restrict: '0123456789.', text: '1', prompt: '1' } as const;
const dark = { kind: 'secondary', height: 50 } as const;

export default node('View', { width: 720, height: 190 }, [
  board({ left: 0, right: 0, top: 0, bottom: 0 }),
  label({ text: '防守方：', x: 16, y: rows[0], ...text }),
  smallButton({ var: 'preBtn', label: '<', x: 96, y: rows[0], width: 44, ...dark }),
  smallButton({ var: 'defendBg', x: 144, y: rows[0], width: 330, ...dark }),
  smallButton({ var: 'nextBtn', label: '>', x: 478, y: rows[0], width: 44, ...dark }),
  label({ text: '加成：', x: 540, y: rows[0], ...text }),
  input({ var: 'defendRateInput', x: 606, y: rows[0], ...rate }),
  label({ text: '進攻方：', x: 16, y: rows[1], ...text }),
  smallButton({ var: 'attackBg', x: 96, y: rows[1], width: 330, ...dark }),
  smallButton({ var: 'defaultBtn', label: '默認', x: 430, y: rows[1], width: 92, ...dark }),
  label({ text: '加成：', x: 540, y: rows[1], ...text }),
  input({ var: 'attackRateInput', x: 606, y: rows[1], ...rate }),
  label({ text: '底圖：', x: 16, y: rows[2], ...text }),
  smallButton({ var: 'fightBg', x: 96, y: rows[2], width: 250, ...dark }),
  checkBox({ var: 'elfCb', label: '禦靈不參戰', labelColors: onDark.text, x: 366, y: rows[2] + 8 }),
]);
