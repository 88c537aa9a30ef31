import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'festivalExchange', name: '節慶兌換', feature: 501810 },
  { path: 'festivalGift', name: '節慶禮包', feature: 501803 },
  { path: 'festivalMoney', name: '節慶錢袋', feature: 501817 },
]);
