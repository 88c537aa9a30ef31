import { type RowOf, sheet } from '../../../game/sheet';

const lines = [
  '集齊碎片，或直接得到整件古董，即可將它<#o>啟動<#n>收入館藏。',
  '館藏可繼續<#o>修復<#n>升星，每顆星為<#g>全體夥伴<#n>增加屬性。',
  '啟動與修復都會增加<#o>閱歷<#n>，閱歷提升收藏等級，每級可領取一份獎勵。',
  '多餘的碎片可還原為古董靈石；多餘的古董可一鍵回收。',
];

export default sheet<RowOf<'rule'>>([{ id: 2802, content: lines.join('<br>') }]);
