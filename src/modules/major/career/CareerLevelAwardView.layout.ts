import { emptyNote, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '等級獎勵', mark: '賞', height: 860 }, [
  emptyNote({ text: '暫無等級獎勵', centerX: 0, y: 260 }),
  list({ var: 'awardList', x: 24, y: 58, width: 624, height: 774, repeatX: 1, spaceY: 8 }),
]);
