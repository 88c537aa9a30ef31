import { emptyNote, iconButton, label, list, onPaper, title } from '@/component/layout';
import { careerPage } from './layoutParts';

export default careerPage([
  title({ text: '本服紀錄', x: 28, y: 18, height: 44 }),
  label({ text: '誰的最大，就記誰的名字', fontSize: 20, color: onPaper.soft, x: 146, y: 20, height: 44 }),
  iconButton('rule', { var: 'ruleBtn', x: 616, y: 16 }),
  emptyNote({ text: '暫無紀錄', centerX: 0, y: 200 }),
  list({ var: 'logList', left: 16, right: 16, top: 80, bottom: 18, repeatX: 1, spaceY: 8 }),
]);
