import { type RowOf, sheet } from '../../../game/sheet';
import { dayThemes } from '../dayThemes';

export default sheet<RowOf<'mergeFiveDaysTab'>>(
  dayThemes.slice(0, 5).map(([name], i) => ({ id: 100 + i + 1, day: i + 1, name })),
);
