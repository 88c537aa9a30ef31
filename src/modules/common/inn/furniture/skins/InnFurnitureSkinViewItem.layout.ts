import { node, onPaper, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 672, height: 420 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'pictureBox', x: 4, y: 4, width: 664, height: 306 }),
  title({ var: 'nameLabel', fontSize: 30, x: 28, y: 318, height: 44 }),
  title({ var: 'newLabel', text: '新', fontSize: 24, color: onPaper.bad, x: 110, y: 320, height: 40 }),
  node('Box', { var: 'noteBox', x: 28, y: 364, width: 340, height: 36 }),
  node('Box', { var: 'costBox', x: 300, y: 340, width: 140, height: 40 }),
  smallButton({ var: 'actBtn', pays: true, x: 448, y: 330, width: 200, height: 62, labelSize: 26 }),
]);
