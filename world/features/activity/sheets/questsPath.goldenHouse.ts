import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'goldenHouse', name: '黃金屋', feature: 31012 },
  { path: 'goldenHouseGift', name: '黃金屋禮包', feature: 3101201 },
]);
