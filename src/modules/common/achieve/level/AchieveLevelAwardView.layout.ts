import { emptyNote, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '等級獎勵', mark: '成', height: 850 }, [
  list({ var: 'awardList', x: 22, y: 60, width: 628, height: 760, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無獎勵', centerX: 0, y: 280 }),
]);
