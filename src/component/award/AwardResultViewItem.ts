import type { List } from '@/engine';
import { ItemViewWithNameV_88_80 } from '../item/captioned';
import { ItemView_104_96 } from '../item/sizes';
import { ListEntrance } from '../list/ListEntrance';

/** An award in a popup. */
export class AwardResultViewItem extends ItemViewWithNameV_88_80 {}

/** An award at the end of a fight. */
export class AwardResultViewItem_104_96 extends ItemView_104_96 {}

/** All awards of a list come up a little, line by line from the left, each when it is first seen. */
export const enterAwards = (list: List) =>
  new ListEntrance(list, 'slide', { x: 0, y: 24, delay: 0, step: 40, cycle: 5, limit: Number.POSITIVE_INFINITY });
