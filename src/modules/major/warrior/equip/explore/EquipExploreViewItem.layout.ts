import { node, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 668, height: 154 }, [
  row({ x: 0, y: 0, width: 668, height: 154 }),
  title({ var: 'nameLabel', x: 20, y: 10, height: 38 }),
  node('Box', { var: 'heldBox', x: 150, y: 12, width: 210, height: 34 }),
  node('Box', { var: 'awardBox', x: 20, y: 52 }),
  node('Box', { var: 'oneBox', x: 372, y: 34, width: 130, height: 36 }),
  node('Box', { var: 'tenBox', x: 518, y: 34, width: 130, height: 36 }),
  node('Box', { var: 'lockBox', x: 250, y: 56, width: 256, height: 80 }),
  smallButton({
    var: 'oneBtn',
    kind: 'secondary',
    label: '探索1次',
    pays: true,
    x: 372,
    y: 76,
    width: 130,
    height: 56,
  }),
  smallButton({ var: 'tenBtn', label: '探10次', pays: true, x: 518, y: 76, width: 130, height: 56 }),
  smallButton({ var: 'lockBtn', label: '未解鎖', x: 518, y: 68, width: 130, height: 56, disabled: true }),
]);
