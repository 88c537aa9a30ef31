import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rule'>>([
  {
    id: 1106,
    content:
      '一、吆喝期間客人來得<#o>更快<#n>，座位滿了也願意排隊等候。<br>二、每次吆喝持續<#g>1小時<#n>，時長可以疊加，最多累計<#g>4小時<#n>。<br>三、每天有<#g>3次<#n>免費吆喝，用完之後每次消耗一面<#o>吆喝鑼<#n>。<br>四、自動吆喝會一次疊到上限：先用免費次數，再用吆喝鑼。',
  },
]);
