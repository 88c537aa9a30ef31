import { iconButton, node, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 652, height: 138 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'ringBox', x: 18, y: 16, width: 106, height: 106 }),
  title({ var: 'nameLabel', fontSize: 27, x: 146, y: 18, height: 44 }),
  iconButton('rule', { var: 'detailBtn', x: 262, y: 20, width: 40, height: 40 }),
  node('Box', { var: 'countBox', x: 146, y: 70, width: 330, height: 44 }),
  smallButton({ var: 'receiveBtn', label: '領取', x: 492, y: 38, width: 140, height: 62, labelSize: 26 }),
  node('Box', { var: 'nothingBox', x: 480, y: 46, width: 156, height: 46 }),
]);
