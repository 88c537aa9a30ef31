import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'clanBadge'>>(
  Array.from({ length: 12 }, (_, i) => ({ id: i + 1, defaultSelected: i === 8 })),
);
