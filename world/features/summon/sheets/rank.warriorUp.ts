import { type RowOf, sheet } from '../../../game/sheet';
import { themes } from '../warriorUpThemes';

export default sheet<RowOf<'rank'>>(themes.map(({ rank: id, name }) => ({ id, title: `${name}傷害榜`, order: id })));
