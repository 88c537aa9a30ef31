import { type RowOf, sheet } from '../../../game/sheet';
import { fiveDays } from '../dayThemes';

export default sheet<RowOf<'mergeFiveDaysTab'>>(fiveDays.map(([name], i) => ({ id: 100 + i + 1, day: i + 1, name })));
