import { label, node, onPaper, row, smallButton } from '@/component/layout';

export default node('View', { width: 652, height: 116 }, [
  row({ var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { var: 'badgeImg', x: 14, y: 14, width: 88, height: 88 }),
  node('Box', { var: 'nameBox', x: 110, y: 20, width: 216, height: 38 }),
  node('Box', { var: 'membersBox', x: 110, y: 62, width: 216, height: 32 }),
  label({
    var: 'fcLabel',
    fontSize: 24,
    bold: true,
    color: onPaper.number,
    x: 327,
    width: 130,
    height: 116,
    align: 'center',
  }),
  node('Box', { var: 'demandBox', x: 482, y: 12, width: 160, height: 30 }),
  smallButton({ var: 'applyBtn', label: '申請', x: 504, y: 48 }),
  smallButton({ var: 'withdrawBtn', label: '撤回', kind: 'secondary', x: 504, y: 48 }),
]);
