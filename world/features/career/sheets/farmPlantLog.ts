import { type RowOf, sheet } from '../../../game/sheet';

/** What happens on a farm. The client knows which of the data are items and events. */
export default sheet<RowOf<'farmPlantLog'>>([
  { id: 1, content: '<#o>[data1]<#n>順手摘走了你的[data2]' },
  { id: 2, content: '<#o>[data1]<#n>翻牆進來，被看門犬趕了出去' },
  { id: 3, content: '你在[data1]號土地收了<#g>[data2]斤<#n>[data3]' },
  { id: 4, content: '<#o>[data1]<#n>路過，替你解決了[data2]' },
]);
