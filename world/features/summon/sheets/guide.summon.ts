import { type RowOf, sheet } from '../../../game/sheet';

/** The first draw. */
export default sheet<RowOf<'guide'>>([
  { id: 13701, text: '得了一張召喚符，<#c>去喚一位夥伴<#n>吧。', count: 1, feature: 5008 },
  { id: 13703, text: '到<#c>新手召喚<#n>這一頁。' },
  { id: 13704, text: '燈已點好，<#c>召喚一次<#n>。', mask: 1 },
  { id: 13705, text: '新夥伴入隊了，<#c>點這裡收下<#n>。', mask: 1 },
]);
