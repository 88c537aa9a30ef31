import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'horn'>>([
  { id: 29002, content: '<#g>{0}<#n>在四時幸運輪轉出了終極大獎{1}！', horn: true },
  { id: 29012, content: '恭喜<#g>{0}<#n>在四時儲值抽中大獎：{1}！', horn: true },
]);
