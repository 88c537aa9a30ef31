import { label, list, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '章節獎勵', mark: '卷', height: 940 }, [
  label({ text: '完成並閱讀一章，即可領取該章獎勵', color: onPaper.soft, centerX: 0, y: 52, height: 36 }),
  list({ var: 'awardList', x: 22, y: 98, width: 628, height: 812, spaceY: 8, margin: '2,2,2,2' }),
]);
