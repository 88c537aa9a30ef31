import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'shareCommonNode'>>([
  { id: 1, title: '江湖路遠，與君同行', imageUrl: 'ferry' },
  { id: 2, title: '點一盞燈，等你來', imageUrl: 'lantern' },
]);
