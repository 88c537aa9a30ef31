import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'guide'>>([
  { id: 19006, text: '有了本命碎片，主角就能升星。<#c>點這裡買下<#n>。' },
  { id: 19007, text: '東西到手了，<#c>回去試試<#n>吧。' },
]);
