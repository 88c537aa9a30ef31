import { emptyNote, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '等級獎勵', mark: '蠱', height: 950 }, [
  list({ var: 'awardList', x: 22, y: 60, width: 628, height: 860, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無獎勵', centerX: 0, y: 320 }),
]);
