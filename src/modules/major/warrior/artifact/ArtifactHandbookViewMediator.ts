import type { ArtifactSuitTemplate } from '@/conf/artifact/artifact';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CommonRuleView, TipsView } from '@/core/ui';
import { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import type { ArtifactSuit } from '@/model/meta/artifact/ArtifactSuit';
import type { ArtifactSuitPart } from '@/model/meta/artifact/ArtifactSuitPart';
import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import { ArtifactService } from '@/model/service/common/artifact/ArtifactService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import { ApparelCmd, ArtifactActivateCmd } from '../../commands';
import { type ArtifactHandbookView, GUIDE_PART, STAMP } from './ArtifactHandbookView';

const RULE = 4701;
/** So many parts of a suit give its weapon. */
const FOR_WEAPON = 2;

export class ArtifactHandbookViewMediator extends AbstractPopupMediator<ArtifactHandbookView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('SELECT', this, (suit: ArtifactSuit) => view.onSelect(suit));
    view.on('ACTIVATE', this, this.onActivate);
    view.on('PATH_DEMON', this, this.onPath);
    view.changeBtn.on('click', this, this.showWeapon);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ARTIFACT_ACTIVATED_SUCC', ({ data }) => this.onActivated(data));
    this.onNotify('ARTIFACT_ACTIVATE_VIEW_CLOSE', ({ data }) => this.stamp(data));
  }

  /** The look that the suit brings. */
  private showWeapon(): void {
    const step = GameConfig.getArtifactSuitTemplate(this.view.suit?.templateId ?? 0, FOR_WEAPON);
    const weapon = GameData.apparelData.getWeaponByItemId(step?.itemId ?? 0);
    if (weapon) ApparelCmd.start(weapon);
    else this.getService(FeatureService).openFeature(FeatureId.WEAPON_LOOKS);
  }

  private onActivate(suitPartId: number): void {
    this.getService(ProfileService).finishGuide(GUIDE_PART);
    this.getService(ArtifactService).activate(suitPartId);
  }

  private onPath(part: ArtifactSuitPart): void {
    const context = new ArtifactContext(new TabContext(GameData.featureData.getFeature(FeatureId.DEMONS)));
    context.demonBoss = part.getDemonBoss();
    this.notify('ARTIFACT_OPEN_FEATURE', context);
  }

  private onActivated(suit: ArtifactSuit): void {
    const step = GameConfig.getArtifactSuitTemplate(suit.templateId, suit.getActiveNum());
    if (step) ArtifactActivateCmd.start(step);
    else TipsView.showTextTweenEffect('active_succ');
  }

  private stamp(step: ArtifactSuitTemplate): void {
    const { view } = this;
    if (view.suit?.templateId !== step.suitId) return;
    const { x, y } = view.stampPointOf(step);
    const end = () => {
      if (!this.removed && view.suit?.templateId === step.suitId) view.drawActivateIcon(step);
    };
    TipsView.showTextFlashEffect(STAMP, view.boxView, x + 52, y + 29, end);
  }
}
