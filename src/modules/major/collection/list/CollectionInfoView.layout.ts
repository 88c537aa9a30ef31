import { board, iconButton, list, node, panel, smallButton } from '@/component/layout';
import { FOOT, HEAD } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/collection_bg.jpg', x: 0, y: HEAD - 14, width: 720, height: 300 }),
  board({ x: 20, y: 276, width: 680, height: 72 }),
  node('Box', { var: 'levelBox', x: 44, y: 299, width: 460, height: 26 }),
  smallButton({ var: 'expBtn', label: '等級獎勵', x: 526, y: 287, width: 150 }),
  panel({ left: 14, right: 14, top: 358, bottom: FOOT, ridge: true }),
  node('Box', { var: 'progressBox', x: 46, y: 376, width: 400, height: 40 }),
  smallButton({ var: 'detailBtn', kind: 'secondary', label: '總加成', x: 486, y: 372, width: 120 }),
  iconButton('rule', { var: 'ruleBtn', x: 624, y: 370 }),
  list({
    var: 'listView',
    left: 28,
    right: 28,
    top: 428,
    bottom: FOOT + 14,
    repeatX: 4,
    spaceX: 8,
    spaceY: 8,
    margin: '6,4,6,4',
  }),
]);
