import { emptyNote, list, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '傷害獎勵', mark: '鋒', height: 860 }, [
  well({ x: 20, y: 60, width: 632, height: 690 }),
  list({ var: 'awardList', x: 28, y: 68, width: 616, height: 674, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無獎勵', centerX: 0, y: 300 }),
  node('Box', { var: 'hurtBox', x: 24, y: 762, width: 624, height: 76 }),
]);
