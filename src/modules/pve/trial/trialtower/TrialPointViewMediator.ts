import { AbstractFullTabPopupMediator } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { GuideView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { PreLoadObj } from '@/media/PreLoadObj';
import { GameData } from '@/model/meta/GameData';
import { TrialData } from '@/model/meta/trial/TrialData';
import type { TrialPointCmd } from '../../commands';
import type { TrialPointView } from './TrialPointView';

const TOWER_FIGHT = 6;

export class TrialPointViewMediator extends AbstractFullTabPopupMediator<TrialPointView, TrialPointCmd> {
  override closeWhenFullPopup = false;
  override hideWhenShowFight = true;

  override onRegister(): void {
    this.view.bg.skin = this.command.ground;
    super.onRegister();
  }

  /** The gu tower's floors. */
  override getUIUrl(featureId?: number): string | null {
    return featureId === FeatureId.GU_TOWER ? 'ui/trial/gu_floor_1_on.png' : null;
  }

  override getUIBgUrl(featureId: number): PreLoadObj | null {
    return PreLoadObj.create(GameData.trialData.groundOf(featureId), this.view);
  }

  override createTabView(): void {
    super.createTabView();
    if (this.removed) return;
    this.preLoadFight();
    GuideView.check();
  }

  /** While the player looks at the tower, its next fight is loaded. */
  preLoadFight(): void {
    if ((this.view.currentFeature?.id ?? FeatureId.TRIAL_TOWER) !== FeatureId.TRIAL_TOWER) return;
    const ground = GameConfig.getFightTypeTemplate(TOWER_FIGHT)?.bg;
    if (ground) AssetsUtil.preLoad(AssetsUtil.getBackGround(ground), null, AssetsUtil.bgPool);
    const next = GameData.trialData.getTrialTower(TrialData.TOWER)?.getNextPointTemplate();
    if (next) AssetsUtil.preLoadPvePoint(next.pointId);
  }
}
