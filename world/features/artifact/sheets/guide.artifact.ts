import { type RowOf, sheet } from '../../../game/sheet';

/** To the first forced attack, the first artifact that he wears, and the first part of a suit. */
export default sheet<RowOf<'guide'>>([
  { id: 15601, text: '妖王身上藏著<#c>仙器<#n>，去會一會牠們。', count: 1, feature: 1003 },
  { id: 15603, text: '點開<#c>仙器<#n>。' },
  { id: 15604, text: '到<#c>妖王<#n>這一頁。' },
  { id: 15605, text: '你缺的仙器，就在<#c>這一位<#n>身上。' },
  { id: 15606, text: '不必趕路，<#c>直接強攻<#n>！' },
  { id: 15701, text: '得了一件<#c>仙器<#n>，去佩上它。', count: 1, feature: 1003 },
  { id: 15703, text: '點開<#c>仙器<#n>。' },
  { id: 15705, text: '<#c>這一處<#n>有更好的可以佩。' },
  { id: 15706, text: '就是它，<#c>佩上<#n>吧。' },
  { id: 15801, text: '有一件仙器可以收進<#c>圖鑑<#n>了。', count: 1, feature: 1003 },
  { id: 15803, text: '點開<#c>仙器<#n>。' },
  { id: 15804, text: '到<#c>圖鑑<#n>這一頁。' },
  { id: 15805, text: '缺的部件在<#c>這一套<#n>裡。' },
  { id: 15806, text: '點<#c>啟動<#n>，集齊了另有加成。' },
]);
