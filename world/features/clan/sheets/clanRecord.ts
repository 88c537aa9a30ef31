import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'clanRecord'>>([
  { id: 1, content: '<#b>[data1]<#n>創建了仙盟' },
  { id: 2, content: '<#b>[data1]<#n>加入了仙盟' },
  { id: 3, content: '<#b>[data1]<#n>退出了仙盟' },
  { id: 4, content: '<#b>[data1]<#n>將<#b>[data2]<#n>踢出了仙盟' },
  { id: 5, content: '<#b>[data1]<#n>任命<#b>[data2]<#n>為<#p>[data3]<#n>' },
  { id: 6, content: '<#b>[data1]<#n>將盟主之位轉讓給<#b>[data2]<#n>' },
  { id: 7, content: '<#b>[data1]<#n>遭到彈劾，<#b>[data2]<#n>繼任盟主' },
  { id: 8, content: '<#b>[data1]<#n>將仙盟改名為<#o>[data2]<#n>' },
  { id: 9, content: '仙盟升到了<#o>[data1]級<#n>' },
]);
