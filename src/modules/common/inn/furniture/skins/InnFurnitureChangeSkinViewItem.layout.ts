import { node, onPaper, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 612, height: 258 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'pictureBox', x: 4, y: 4, width: 322, height: 250 }),
  title({ var: 'nameLabel', fontSize: 30, x: 348, y: 36, height: 44 }),
  title({ var: 'newLabel', text: '新', fontSize: 24, color: onPaper.bad, right: 24, y: 38, height: 40 }),
  node('Box', { var: 'noteBox', x: 348, y: 90, width: 240, height: 60 }),
  smallButton({ var: 'useBtn', label: '使用', x: 348, y: 168, width: 180, height: 60, labelSize: 26 }),
  node('Box', { var: 'stateBox', x: 348, y: 168, width: 180, height: 60 }),
]);
