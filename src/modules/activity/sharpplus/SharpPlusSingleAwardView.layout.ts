import { emptyNote, list, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '貢獻獎勵', mark: '獻', height: 860 }, [
  well({ x: 20, y: 60, width: 632, height: 776 }),
  list({ var: 'awardList', x: 28, y: 68, width: 616, height: 760, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無獎勵', centerX: 0, y: 300 }),
]);
