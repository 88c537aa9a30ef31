import { emptyNote, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '階段獎勵', mark: '試', height: 890 }, [
  list({ var: 'recordList', x: 22, y: 56, width: 628, height: 806, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '沒有獎勵', centerX: 0, y: 300 }),
]);
