import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ResonateArenaService, SEEN } from '@/model/service/pve/trial/ResonateArenaService';
import { RankTypeCmd } from '@/modules/common/commands';
import { ResonateArenaFormationCmd } from '@/modules/fight/commands';
import { AbstractPopupMediator, openPopup } from '@/view';
import { ResonateTeamCmd } from '../../../commands';
import { ResonateArenaAwardView } from './ResonateArenaAwardView';
import { ResonateArenaAwardViewMediator } from './ResonateArenaAwardViewMediator';
import type { ResonateArenaView } from './ResonateArenaView';

const TEAM_TYPE = 15;
const RANK = 51;
const RULE = 6602;

export class ResonateArenaViewMediator extends AbstractPopupMediator<ResonateArenaView> {
  private readonly arena = this.getService(ResonateArenaService);

  override onRegister(): void {
    super.onRegister();
    const { view, arena } = this;
    view.btnFormation.on('click', this, this.onFormationBtn);
    view.btnRank.on('click', this, () => RankTypeCmd.start(RANK));
    view.btnAward.on('click', this, () => openPopup(ResonateArenaAwardViewMediator, ResonateArenaAwardView, true));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.on('E_FIGHT_POINT', this, (templateId: number) => ResonateTeamCmd.start(templateId));
    arena.getResonateArena();
    this.endReminder(SEEN, () => arena.checkTipNum());
  }

  override listNotify(): void {
    super.listNotify();
    const { view } = this;
    this.onNotify('RESONATE_ARENA_LOAD_DATA_SUCC', () => view.setData(GameData.resonateArenaData));
    this.onNotify('RESONATE_ARENA_FLOOR_AWARD_RECEIVE', () => {
      view.draw();
      view.refreshPanel();
    });
    this.onNotify('RESONATE_ARENA_FIGHT_WIN', () => view.refreshPanel());
    this.onNotify('RESONATE_ARENA_FLOOR_REFRESH', () => view.refreshFloor());
  }

  override onReconnected(): void {
    this.arena.getResonateArena();
  }

  private onFormationBtn(): void {
    if (GameData.warriorData.recruitedList.length > 1) ResonateArenaFormationCmd.start(TEAM_TYPE);
    else TipsView.showAlert('招募更多夥伴可以參與登仙臺');
  }
}
