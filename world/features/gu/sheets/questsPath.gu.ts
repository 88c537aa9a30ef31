/*
 * Ties the path guMerge, which gu cards name, to feature 10021703.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([{ path: 'guMerge', name: '靈蠱融煉', feature: 10021703 }]);
