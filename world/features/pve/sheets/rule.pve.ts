import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rule'>>([
  {
    id: 5901,
    content:
      '開始掛機後，主角會在場景中自行除妖，所得都放在<#o>供桌<#n>上，隨時可以領取。<br>每日最長可掛機<#o>12小時<#n>，離開場景時掛機停止。<br>消耗<#o>光陰沙漏<#n>，可以立即獲得今日剩餘時間的收益。',
  },
]);
