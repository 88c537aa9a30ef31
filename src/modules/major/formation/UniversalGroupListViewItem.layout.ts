import { node, onPaper, row, skin, smallButton, title } from '@/component/layout';

export default node('View', { width: 600, height: 210 }, [
  row({ var: 'bg', x: 0, y: 0, width: 600, height: 210 }),
  node('Box', { var: 'gridBox', x: 14, y: 12 }),
  title({ var: 'nameLabel', fontSize: 30, x: 220, y: 18, height: 46 }),
  node('Box', { var: 'noteTxt', x: 220, y: 72, width: 360, height: 36 }),
  node('Box', { var: 'usedImg', x: 472, y: 20, width: 108, height: 48, rotation: -6 }, [
    skin('doneMark', { x: 0, y: 0, width: 108, height: 48 }),
    title({ text: '出戰中', fontSize: 24, color: onPaper.bad, centerX: 0, height: 48 }),
  ]),
  smallButton({ var: 'renameBtn', x: 220, y: 138 }),
  smallButton({ var: 'editBtn', x: 344, y: 138 }),
  smallButton({ var: 'useBtn', x: 468, y: 138 }),
]);
