import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'versionForeshowType'>>([
  { id: 1, name: '新去處' },
  { id: 2, name: '新夥伴' },
  { id: 3, name: '小改動' },
]);
