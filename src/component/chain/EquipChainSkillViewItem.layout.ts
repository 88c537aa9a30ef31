import { list, node, paper, row, title } from '@/component/layout';

export default node('View', { width: 600, height: 216 }, [
  row({ x: 0, y: 0, width: 600, height: 216 }),
  node('Image', { var: 'band', x: 14, y: 56, width: 136, height: 52 }),
  title({ var: 'colorLabel', fontSize: 23, color: paper[50], x: 28, y: 56, height: 52 }),
  list({ var: 'skillList', x: 168, y: 26, width: 420, height: 124, repeatY: 1, spaceX: 8, scroll: 'none' }),
  node('Box', { var: 'noteBox', x: 24, y: 164, width: 552, height: 34 }),
]);
