import { label, node, row, smallButton, title } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';

export default node('View', { width: 624, height: 94 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'itemBox', x: 16, y: 9, width: 76, height: 76 }),
  title({ var: 'nameLabel', x: 108, y: 12, height: 36 }),
  label({ var: 'noteLabel', x: 108, y: 50, height: 30, fontSize: 20, color: onPaper.soft }),
  smallButton({ var: 'clanBtn', kind: 'secondary', label: '仙盟求助', width: 134, right: 156, y: 22 }),
  smallButton({ var: 'worldBtn', label: '世界求助', width: 134, right: 14, y: 22 }),
]);
