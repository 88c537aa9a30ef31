import { emptyNote, iconButton, label, list, node, onPaper, panel, title } from '@/component/layout';

export default node('View', { width: 720 }, [
  panel({ left: 14, right: 14, top: 98, bottom: 122, ridge: true }),
  title({ text: '本服紀錄', x: 42, y: 116, height: 44 }),
  label({ text: '誰的最大，就記誰的名字', fontSize: 20, color: onPaper.soft, x: 160, y: 118, height: 44 }),
  iconButton('rule', { var: 'ruleBtn', x: 630, y: 114 }),
  emptyNote({ text: '暫無紀錄', centerX: 0, y: 420 }),
  list({ var: 'logList', left: 30, right: 30, top: 178, bottom: 140, repeatX: 1, spaceY: 8 }),
]);
