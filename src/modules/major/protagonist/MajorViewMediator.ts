import { AbstractFullTabPopupMediator } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Notice } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { MajorView } from './MajorView';

export class MajorViewMediator extends AbstractFullTabPopupMediator<MajorView> {
  override hideNavigator = false;
  override hideTopChat = true;
  override showSceneWhenClose = true;
  override closeWhenFullPopup = false;

  override onRegister(): void {
    super.onRegister();
    // A quest may lead here from screens that hide the navigation bar, which is the only way on.
    this.notify('NAVIGATE_CLICK', FeatureId.MAJOR);
    GameData.featureData.setSelectedNavigate(FeatureId.MAJOR);
    // The button that a guide has led here by stays in sight.
    GuideView.check();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('OPEN_MAJOR', this.onOpenMajor);
  }

  /** A quest or an item's source may lead away from here, too. */
  override onRemove(): void {
    GameData.featureData.leaveNavigate(FeatureId.MAJOR);
    super.onRemove();
  }

  override onNavigateClick({ data: featureId }: Notice<'NAVIGATE_CLICK'>): void {
    if (featureId !== FeatureId.MAJOR) this.removeMediator(this);
  }

  override getUIUrl(featureId?: number): string[] | null {
    if (featureId !== FeatureId.TEAM_SKILLS) return null;
    return GameData.teamSkillData.skillList.map(({ skillId }) => AssetsUtil.getTeamSkillUrl(skillId));
  }

  private onOpenMajor({ data: feature }: Notice<'OPEN_MAJOR'>): void {
    if (this.view.tabFeatures.includes(feature)) this.onFeatureSelected(feature);
  }
}
