import { node, row, smallButton } from '@/component/layout';

export default node('View', { width: 624, height: 158 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { var: 'figureView', x: 14, y: 10, width: 114, height: 136 }),
  node('Box', { var: 'nameBox', x: 140, y: 10, width: 320, height: 36 }),
  node('Box', { var: 'descBox', x: 140, y: 46, width: 330, height: 64 }),
  node('Box', { var: 'recordBox', x: 140, y: 112, width: 330, height: 34 }),
  node('Box', { var: 'stateBox', x: 486, y: 12, width: 126, height: 134 }),
  smallButton({ var: 'pathBtn', label: '前往', x: 490, y: 22 }),
  smallButton({ var: 'helpBtn', label: '求助', x: 490, y: 22 }),
  smallButton({ var: 'shareBtn', kind: 'secondary', label: '分享', x: 490, y: 86 }),
]);
