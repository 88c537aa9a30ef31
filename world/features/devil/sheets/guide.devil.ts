import { type RowOf, sheet } from '../../../game/sheet';

/** To the first devil stone, and to the antique that a quest asks for. */
export default sheet<RowOf<'guide'>>([
  { id: 14901, text: '得了一顆<#c>魄晶<#n>，去戴上它。', count: 1, feature: 1004 },
  { id: 14903, text: '先給<#c>自己<#n>戴。' },
  { id: 14904, text: '到<#c>裝備<#n>這一頁。' },
  { id: 14905, text: '<#c>這件裝備<#n>旁邊有空格。' },
  { id: 14906, text: '打開<#c>魄晶<#n>。' },
  { id: 14907, text: '點<#c>加號<#n>，把它放進去。' },
  { id: 1016001, text: '去看看<#c>古董<#n>。', count: 99 },
  { id: 1016003, text: '要修的是<#c>這一件<#n>。' },
  { id: 1016004, text: '點<#c>這裡<#n>，看看怎麼修。' },
  { id: 1016005, text: '<#c>再點一下<#n>，就多一顆星。' },
]);
