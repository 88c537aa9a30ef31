/*
 * Links the path "yama" to feature 10050108, the tree's menu entry.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([{ path: 'yama', name: '神樹', feature: 10050108 }]);
