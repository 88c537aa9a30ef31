import { type RowOf, sheet } from '../../../game/sheet';

/** What the idle scene says, from so many minutes of the day on. */
export default sheet<RowOf<'pveHangUp'>>([
  { id: 1, minutes: 0, text: '妖氣正盛，掛機可得<#g>裝備材料<#n>' },
  { id: 2, minutes: 240, text: '漸入佳境，記得<#g>領取收益<#n>' },
  { id: 3, minutes: 600, text: '妖氣將盡，今日<#o>時間不多<#n>了' },
]);
