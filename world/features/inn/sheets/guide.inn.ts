import { type RowOf, sheet } from '../../../game/sheet';

/** To the first piece of furniture that the player buys. */
export default sheet<RowOf<'guide'>>([
  { id: 13101, text: '客棧可以<#c>添置傢俱<#n>了，過去看看。', count: 1, feature: 1002 },
  { id: 13102, text: '打開<#c>傢俱<#n>。', feature: 100206 },
  { id: 13103, text: '到<#c>傢俱<#n>這一頁。' },
  { id: 13104, text: '就從<#c>這一件<#n>開始。' },
]);
