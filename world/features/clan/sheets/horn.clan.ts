import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'horn'>>([
  { id: 3013, content: '<#g>{0}<#n>擊敗了<#r>{1}<#n>，捕獲守護獸<#o>{2}<#n>！', horn: true },
]);
