import { emptyNote, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '層獎勵', mark: '賞', height: 520 }, [
  list({ var: 'recordList', x: 22, y: 62, width: 628, height: 430, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無獎勵', centerX: 0, y: 150 }),
]);
