import { board, list, node, panel, smallButton } from '@/component/layout';
import { FOOT, HEAD, ruleButton } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/collection_bg.jpg', x: 0, y: HEAD - 14, width: 720, height: 300 }),
  ruleButton(),
  board({ x: 20, y: 288, width: 680, height: 72 }),
  node('Box', { var: 'levelBox', x: 44, y: 311, width: 460, height: 26 }),
  smallButton({ var: 'expBtn', label: '等級獎勵', x: 526, y: 299, width: 150 }),
  panel({ left: 14, right: 14, top: 372, bottom: FOOT, ridge: true }),
  node('Box', { var: 'progressBox', x: 46, y: 392, width: 400, height: 40 }),
  smallButton({ var: 'detailBtn', kind: 'secondary', label: '總加成', x: 556, y: 388, width: 120 }),
  list({
    var: 'listView',
    left: 28,
    right: 28,
    top: 444,
    bottom: FOOT + 16,
    repeatX: 4,
    spaceX: 8,
    spaceY: 14,
    margin: '8,4,10,4',
  }),
]);
