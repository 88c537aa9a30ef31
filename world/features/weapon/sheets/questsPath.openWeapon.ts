import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'openWeaponGift', name: '開鋒禮包', feature: 3100502 },
  { path: 'openWeaponMine', name: '玄鐵礦', feature: 3100505 },
]);
