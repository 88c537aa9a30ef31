import { emptyNote, list, popupFrame, smallButton, title, well } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';

export default popupFrame({ title: '本層目標', mark: '迷', height: 800 }, [
  title({ text: '達成目標可領取獎勵', fontSize: 22, color: onPaper.soft, x: 32, y: 54, height: 40 }),
  smallButton({ var: 'findText', kind: 'secondary', label: '查看地圖', x: 496, y: 48, width: 144 }),
  well({ x: 20, y: 108, width: 632, height: 664 }),
  list({ var: 'questsList', x: 24, y: 116, width: 624, height: 648, spaceY: 8 }),
  emptyNote({ text: '本層沒有目標', centerX: 0, y: 300 }),
]);
