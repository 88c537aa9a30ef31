import { emptyNote, list, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '傷害獎勵', mark: '戰', height: 900 }, [
  well({ x: 20, y: 60, width: 632, height: 730 }),
  list({ var: 'awardList', x: 28, y: 68, width: 616, height: 714, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無獎勵', centerX: 0, y: 300 }),
  node('Box', { var: 'rankView', x: 24, y: 802, width: 624, height: 76 }),
]);
