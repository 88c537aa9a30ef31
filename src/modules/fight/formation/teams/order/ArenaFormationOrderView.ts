import type { Named } from '@/component/layout';
import type { FightTeam } from '@/model/meta/fight/FightTeam';
import { AbstractPopup } from '@/view';
import type layout from './ArenaFormationOrderView.layout';
import type { OrderLook } from './ArenaFormationOrderViewItem';
import { TeamOrderList } from './TeamOrderList';

const LOOK: OrderLook = { width: 628, height: 114, cell: 68, columns: 6, x: 128, y: 23 };

export interface ArenaFormationOrderView extends Named<typeof layout> {}

/** In which order the teams fight that the player keeps. */
export class ArenaFormationOrderView extends AbstractPopup {
  declare groupList: TeamOrderList;

  constructor(private readonly fightTeam: FightTeam) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.groupList = this.groupView.addChild(new TeamOrderList(this.fightTeam, LOOK, true));
  }
}
