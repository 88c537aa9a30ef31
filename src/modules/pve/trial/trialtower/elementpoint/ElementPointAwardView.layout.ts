import { emptyNote, label, list, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '全服獎勵', mark: '靈', height: 786 }, [
  list({ var: 'recordList', x: 22, y: 56, width: 628, height: 654, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '沒有獎勵', centerX: 0, y: 250 }),
  label({
    text: '五靈法陣全服首通後，所有玩家皆可領取獎勵',
    color: onPaper.soft,
    fontSize: 22,
    centerX: 0,
    bottom: 22,
    height: 34,
  }),
]);
