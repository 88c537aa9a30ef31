import { type RowOf, sheet } from '../../../game/sheet';
import { singleAwards, totalAwards } from '../sharpPlusThemes';

export default sheet<RowOf<'sharpPlusAward'>>([...totalAwards, ...singleAwards], { awards: 'item' });
