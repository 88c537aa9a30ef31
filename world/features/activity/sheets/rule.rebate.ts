import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rule'>>([
  {
    id: 3602,
    content:
      '1. 開服前的累計儲值，將按比例以<#o>仙玉<#n>返還。<br>' +
      '2. 綁定帳號後，返利<#g>分三日<#n>發放；未領取的部分，活動結束前都可補領。<br>' +
      '3. 每個帳號只能綁定<#r>一次<#n>。',
  },
]);
