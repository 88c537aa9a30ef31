import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'areaBattle', name: '品劍大會', feature: 13001 },
  { path: 'dragon', name: '潛龍會', feature: 21001 },
]);
