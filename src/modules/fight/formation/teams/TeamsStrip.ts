import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type { ArenaFormationGroup } from './ArenaFormationGroup';
import { ArenaFormationGroupView, TILE } from './ArenaFormationGroupView';
import type layout from './TeamsStrip.layout';

const GAP = 6;
const PADDING = 14;
const ORDER_ROOM = 62;

export interface TeamsStrip extends Named<typeof layout> {}

/** The teams beside the field. One that is tapped raises "SELECT_GROUP" with its number. */
export class TeamsStrip extends View {
  constructor(private readonly hasOrder: boolean) {
    super();
    this.createView('TeamsStrip');
    this.groupList.itemRender = ArenaFormationGroupView;
    this.orderBtn.visible = hasOrder;
  }

  setData(groups: ArenaFormationGroup[]): void {
    const { groupList, hasOrder } = this;
    groupList.height = groups.length * (TILE.height + GAP);
    groupList.array = groups;
    this.height = groupList.height + 2 * PADDING - GAP + (hasOrder ? ORDER_ROOM : 0);
  }
}
