/*
 * Draws one team with its leader, its members and either a button to join or the note that it is
 * fishing.
 */
import { ListCell } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher } from '@/engine';
import type { FishTeam } from '@/model/meta/career/FishTeam';
import { GameResource } from '@/utils/GameResource';
import type layout from './FishTeamListViewItem.layout';
import { FishTeamMemberView } from './FishTeamMemberView';

export interface FishTeamListViewItem extends Named<typeof layout> {}

/** A team that can be joined until it fishes. Raises "E_JOIN" with it. */
export class FishTeamListViewItem extends ListCell<FishTeam> {
  constructor() {
    super();
    this.createView('FishTeamListViewItem');
    this.memberList.itemRender = FishTeamMemberView;
    // The team is read at the click, not here, since the cell has none yet and may show another
    // later.
    this.joinBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_JOIN', this.dataSource));
  }

  protected draw(team: FishTeam): void {
    // A team without a leader still gets a title, with nothing in front of 的隊伍.
    this.nameLabel.text = GameResource.fill('{0}的隊伍', team.leader?.name ?? '');
    this.memberList.array = team.getPlayList();
    // Both lines ask the same question, so exactly one of button and label is visible.
    this.joinBtn.visible = !team.isOpenGame();
    this.stateLabel.visible = team.isOpenGame();
  }
}
