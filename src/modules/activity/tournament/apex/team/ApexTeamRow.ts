import { ListCell, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { ApexTeam } from '@/model/meta/tournament/ApexTeam';
import { GameResource } from '@/utils/GameResource';
import { ApexTeamListHeadView } from './ApexTeamListHeadView';
import type layout from './ApexTeamRow.layout';

export interface ApexTeamRow extends Named<typeof layout> {}

/**
 * A team with its three places. Another one raises "ON_JOIN" with itself. The player's own has the captain's buttons
 * ("E_JOIN_LIST", "E_DISSOLVE") or a member's ("E_EXIT").
 */
export class ApexTeamRow extends ListCell<ApexTeam> {
  constructor() {
    super();
    this.createView('ApexTeamRow');
    this.memberList.itemRender = ApexTeamListHeadView;
    for (const [button, event] of [
      [this.joinBtn, 'ON_JOIN'],
      [this.listBtn, 'E_JOIN_LIST'],
      [this.dissolveBtn, 'E_DISSOLVE'],
      [this.exitBtn, 'E_EXIT'],
    ] as const) {
      button.on('click', this, () => Dispatcher.dispatch(this, event, this.dataSource));
    }
  }

  protected draw(team: ApexTeam): void {
    const { joinBtn, listBtn, dissolveBtn, exitBtn } = this;
    const { applyTeamList, apexApply, myTeam } = GameData.apexData;
    const isOwn = team.isMyTeam();
    const isAsked = applyTeamList.includes(team.teamId);
    this.ground.skin = skinUrl(isOwn ? 'rowOwn' : 'row');
    this.nameLabel.text = isOwn ? GameResource.fill('{0}（隊伍編號：{1}）', team.name, team.teamId) : team.name;
    this.memberList.array = team.getPlayList();
    joinBtn.visible = !myTeam;
    joinBtn.label = isAsked ? '已申請' : '申請加入';
    joinBtn.disabled = isAsked;
    // Who takes part stays together.
    listBtn.visible = dissolveBtn.visible = isOwn && team.isLed && !apexApply;
    exitBtn.visible = isOwn && !team.isLed && !apexApply;
    showRedDot(listBtn, team.applyNum > 0);
    // The captain's buttons take its room: he reads it under the applications.
    const limit = listBtn.visible ? '' : `入隊：<#o>${team.getFcLimitTemp()?.name ?? ''}<#n>`;
    writeIn(this.limitBox, limit, { size: 22, align: 'right', color: onPaper.soft });
  }
}
