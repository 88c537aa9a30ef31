import { label, node, onPaper, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 648, height: 240 }, [
  row({ var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  title({ var: 'nameLabel', fontSize: 28, x: 24, y: 14, height: 40 }),
  node('Box', { var: 'marks' }),
  label({ var: 'sceneLabel', color: onPaper.number, right: 26, y: 14, height: 40 }),
  node('Box', { var: 'goalBox', x: 24, y: 58, width: 600, height: 32 }),
  label({ var: 'introLabel', color: onPaper.soft, x: 24, width: 600, leading: 8, wordWrap: true, valign: 'top' }),
  node('Box', { var: 'foot', x: 24, width: 600, height: 70 }, [
    smallButton({ var: 'button', right: 0, y: 9, width: 144, height: 54 }),
  ]),
]);
