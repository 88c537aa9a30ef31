import { board, list, node, smallButton } from '@/component/layout';

export default node('View', { width: 146, height: 202 }, [
  board({ left: 0, right: 0, top: 0, bottom: 0 }),
  list({ var: 'groupList', x: 10, y: 12, width: 126, height: 180, spaceY: 6, margin: '2,2,2,2', scroll: 'none' }),
  smallButton({ var: 'orderBtn', kind: 'secondary', label: '場次調整', labelSize: 21, x: 11, width: 124, bottom: 14 }),
]);
