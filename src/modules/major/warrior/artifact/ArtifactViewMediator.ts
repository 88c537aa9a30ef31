import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView, ItemInfoView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ArtifactService } from '@/model/service/common/artifact/ArtifactService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { AbstractPopupMediator } from '@/view';
import { ArtifactReplaceCmd } from '../../commands';
import type { ArtifactView } from './ArtifactView';

export class ArtifactViewMediator extends AbstractPopupMediator<ArtifactView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const replace = () => ArtifactReplaceCmd.start(view.selected.category);
    view.equipBtn.on('click', this, replace);
    view.replaceBtn.on('click', this, replace);
    view.upgradeBtn.on('click', this, this.onUpgrade);
    view.apparelBtn.on('click', this, () => this.getService(FeatureService).openFeature(FeatureId.WEAPON_LOOKS));
    view.on('SELECT_ARTIFACT', this, this.onSlot);
    view.on('ITEM_CLICK', this, this.onShow);
    GuideView.check();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ARTIFACT_EQUIP_SUCC', ({ data: [id] }) => {
      const item = GameData.itemData.getItemById(id);
      if (item) this.view.artifactUpdate(item);
    });
  }

  /** The plus of an empty place is a button of its own. */
  private onSlot(category: number): void {
    if (!GameData.artifactData.equippedArtifacts[category].item) ArtifactReplaceCmd.start(category);
  }

  private onUpgrade(): void {
    const { selected, upgradeCost } = this.view;
    if (selected.item && upgradeCost && GameUtil.checkItemConsume(upgradeCost, true, true)) {
      this.getService(ArtifactService).upgrade(selected.item.id);
    }
  }

  private onShow(): void {
    const { item } = this.view.selected;
    if (item) ItemInfoView.open(item, { showItem: () => this.getService(ShowcaseService).showItem(item) });
  }
}
