import { node, row, smallButton } from '@/component/layout';

export default node('View', { width: 652, height: 172 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'faceBox', x: 340, y: 4, width: 152, height: 167 }),
  node('Box', { var: 'partBox', x: 18, y: 18, width: 104, height: 104 }),
  node('Box', { var: 'partNameBox', x: 4, y: 124, width: 132, height: 32 }),
  node('Box', { var: 'nameBox', x: 146, y: 14, width: 330, height: 36 }),
  node('Box', { var: 'stateBox', x: 146, y: 50, width: 330, height: 30 }),
  node('Box', { var: 'awardBox', x: 146, y: 84, width: 330, height: 76 }),
  smallButton({ var: 'challengeBtn', label: '挑戰', right: 16, y: 26 }),
  smallButton({ var: 'detailBtn', kind: 'secondary', label: '獎勵', right: 16, y: 98 }),
]);
