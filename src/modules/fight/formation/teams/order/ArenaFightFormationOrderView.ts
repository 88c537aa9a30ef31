import type { Named } from '@/component/layout';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { AbstractPopup } from '@/view';
import type layout from './ArenaFightFormationOrderView.layout';
import type { OrderLook } from './ArenaFormationOrderViewItem';
import { TeamOrderList } from './TeamOrderList';

const LOOK: OrderLook = { width: 306, height: 172, cell: 58, columns: 3, x: 62, y: 44, power: true };

export interface ArenaFightFormationOrderView extends Named<typeof layout> {}

/** Which of the player's teams meets which of the opponent's. */
export class ArenaFightFormationOrderView extends AbstractPopup {
  declare attList: TeamOrderList;

  constructor(readonly record: FightRecord) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { attackerTeam, defenderTeam } = this.record;
    this.defView.addChild(new TeamOrderList(defenderTeam!, LOOK, false));
    this.attList = this.attView.addChild(new TeamOrderList(attackerTeam!, LOOK, true));
  }
}
