import { label, node, onPaper, row, title } from '@/component/layout';

const column = (middle: number) => ({ x: middle - 60, width: 120, height: 100, align: 'center' as const });

export default node('View', { width: 652, height: 100 }, [
  row({ var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Sprite', { var: 'headView', x: 6, y: 2 }),
  title({ var: 'nameLabel', x: 106, y: 16, height: 38 }),
  label({ var: 'posLabel', fontSize: 20, bold: true, x: 106, y: 56, height: 28 }),
  label({ var: 'levelLabel', fontSize: 20, color: onPaper.soft, x: 160, y: 56, height: 28 }),
  label({ var: 'fcLabel', fontSize: 24, bold: true, color: onPaper.number, ...column(348) }),
  label({ var: 'contributionLabel', fontSize: 24, ...column(466) }),
  label({ var: 'stateLabel', fontSize: 21, ...column(582) }),
]);
