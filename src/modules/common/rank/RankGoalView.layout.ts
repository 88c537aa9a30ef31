import { label, list, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '衝榜獎勵', mark: '賞', height: 900 }, [
  title({ var: 'typeLabel', fontSize: 26, color: '#578399', centerX: 0, y: 50 }),
  list({ var: 'goalList', x: 24, y: 96, width: 624, height: 770, spaceY: 10 }),
  label({ var: 'emptyLabel', text: '暫無獎勵', fontSize: 24, color: onPaper.soft, centerX: 0, y: 400 }),
]);
