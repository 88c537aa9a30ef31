import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'horn'>>([
  { id: 21001, content: '<#o>品劍大會<#n>已經開啟，各服俠士請攜劍赴會！' },
  { id: 21002, content: '本屆<#o>品劍大會<#n>已經落幕，來日再論高下！' },
  { id: 29011, content: '恭喜<#g>{0}<#n>在儲值轉盤抽中大獎：{1}！' },
  { id: 34001, content: '恭喜<#g>{0}<#n>在黃金屋抽中<#o>大獎<#n>！', horn: true },
  { id: 34002, content: '恭喜<#g>{0}<#n>在黃金屋抽中<#o>跨服獎池<#n>的靈玉！', horn: true },
]);
