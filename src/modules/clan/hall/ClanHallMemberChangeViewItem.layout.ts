import { label, node, onPaper, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 616, height: 88 }, [
  row({ var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { var: 'sealImg', x: 20, y: 10, width: 68, height: 68 }),
  title({ var: 'nameLabel', fontSize: 28, x: 104, height: 88 }),
  label({ var: 'countLabel', color: onPaper.soft, x: 220, height: 88 }),
  smallButton({ var: 'button', x: 476, y: 17 }),
  node('Sprite', { var: 'stampView', x: 530, y: 44 }),
]);
