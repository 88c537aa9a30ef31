import { type RowOf, sheet } from '../../../game/sheet';
import { dayThemes } from '../dayThemes';

export default sheet<RowOf<'sevenDaysTab'>>(
  dayThemes.slice(0, 7).map(([name], i) => ({ id: 200 + i + 1, day: i + 1, name })),
);
