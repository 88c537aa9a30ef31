import { emptyNote, list, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '衝榜獎勵', mark: '賞', height: 940 }, [
  title({ var: 'typeLabel', fontSize: 26, color: '#578399', centerX: 0, y: 50 }),
  list({ var: 'goalList', x: 22, y: 94, width: 628, height: 814, spaceY: 10, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無獎勵', centerX: 0, y: 300 }),
]);
