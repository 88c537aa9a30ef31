import { type RowOf, sheet } from '../../../game/sheet';
import { sevenDays } from '../dayThemes';

export default sheet<RowOf<'sevenDaysTab'>>(sevenDays.map(([name], i) => ({ id: 200 + i + 1, day: i + 1, name })));
