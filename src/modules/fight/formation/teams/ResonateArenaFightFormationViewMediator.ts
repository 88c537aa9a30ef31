import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { GameResource } from '@/utils/GameResource';
import type { ScreenFlags } from '@/view/screenFlags';
import { GUIDE_FILL, type ResonateArenaFightFormationView } from './ResonateArenaFightFormationView';
import { TeamsFightFormationMediator } from './TeamsFightFormationMediator';

export class ResonateArenaFightFormationViewMediator extends TeamsFightFormationMediator<ResonateArenaFightFormationView> {
  override onAutoFormation(): void {
    const { simpleData } = GameData.profile;
    if (this.teamIndex === 1 && !simpleData.isGuideFinish(GUIDE_FILL)) {
      this.getService(ProfileService).finishGuide(GUIDE_FILL);
    }
    super.onAutoFormation();
  }

  protected override hasRoom(): boolean {
    if (this.getPlacedNum() < this.view.getMaxNum()) return true;
    TipsView.showAlert('上陣夥伴已達上限');
    return false;
  }

  /** One question is enough: about this team, or else about the other one. */
  protected override asks(): boolean {
    if (this.alertFlag) return false;
    if (super.asks()) return true;
    const { formationGroupList, selectIndex } = this.view;
    const other = formationGroupList.find((_, i) => i !== selectIndex);
    const isFull = !other || other.formation.getWarriorNumExceptNpcs() >= this.view.getMaxNum();
    if (isFull || !this.getSources().length) return false;
    this.alertFlag = true;
    const text = GameResource.fill('隊伍{0}還有可上陣夥伴，是否前往上陣？', other.num);
    this.ask(
      text,
      '前往佈陣',
      () => this.isSettled || this.selectFormationGroup(other.num),
      () => this.onStart(),
    );
    return true;
  }
}

const flags: Partial<ScreenFlags> = {
  closeWhenPopup: false,
  closeWhenFullPopup: false,
  hidePrompt: true,
  hideRes: true,
};
Object.assign(ResonateArenaFightFormationViewMediator.prototype, flags);
