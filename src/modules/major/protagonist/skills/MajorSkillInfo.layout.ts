import { label, node, onPaper, title, well } from '@/component/layout';

export default node('View', { width: 528, height: 250 }, [
  node('Box', { var: 'iconBox', x: 8, y: 0 }),
  title({ var: 'nameLabel', fontSize: 34, x: 134, y: 6, height: 50 }),
  label({ var: 'kindLabel', color: onPaper.number, x: 134, y: 60, height: 36 }),
  well({ x: 0, y: 124, width: 528, height: 126 }),
  node('Box', { var: 'descTxt', x: 20, y: 140, width: 488 }),
]);
