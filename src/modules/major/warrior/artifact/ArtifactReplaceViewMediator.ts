import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView } from '@/core/ui';
import { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { TabContext } from '@/model/meta/TabContext';
import { ArtifactService } from '@/model/service/common/artifact/ArtifactService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import { type ArtifactReplaceView, GUIDE_WEAR } from './ArtifactReplaceView';

export class ArtifactReplaceViewMediator extends AbstractPopupMediator<ArtifactReplaceView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('EQUIP', this, this.onEquip);
    view.unequipBtn.on('click', this, this.onUnequip);
    view.toGetBtn.on('click', this, this.onGet);
    GuideView.check();
  }

  private onEquip({ id }: Item): void {
    this.getService(ArtifactService).equip(id);
    this.getService(ProfileService).finishGuide(GUIDE_WEAR);
    this.closeHandler();
  }

  private onUnequip(): void {
    const { worn } = this.view;
    if (worn) this.getService(ArtifactService).unequip(worn.id);
    this.closeHandler();
  }

  /** To the demon that drops the best one within reach, or else to the next one beyond. */
  private onGet(): void {
    const { artifactData, featureData } = GameData;
    const { category } = this.view;
    const part = artifactData.getBestPointByCategory(category) ?? artifactData.getBestNextPointByCategory(category);
    const context = new ArtifactContext(new TabContext(featureData.getFeature(FeatureId.DEMONS)));
    context.demonBoss = part && (artifactData.getSuitPartById(part.id)?.getDemonBoss() ?? null);
    this.closeHandler();
    this.getService(FeatureService).openFeature(FeatureId.DEMONS, context);
  }
}
