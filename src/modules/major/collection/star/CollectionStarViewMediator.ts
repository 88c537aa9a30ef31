import { GameData } from '@/model/meta/GameData';
import { CollectionService } from '@/model/service/common/devil/CollectionService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { ItemPathCmd } from '@/modules/common/commands';
import { type CollectionStarCmd, CollectionStarUpgradeCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import { CollectionInfoViewMediator } from '../list/CollectionInfoViewMediator';
import { ACTIVE_GUIDE, type CollectionStarView } from './CollectionStarView';

export class CollectionStarViewMediator extends AbstractPopupMediator<CollectionStarView, CollectionStarCmd> {
  override closeOtherPopup = false;
  private readonly openExp = GameData.collectionLevelData.getCollectionExp();

  private handsOn = false;

  override onRegister(): void {
    const { view } = this;
    view.repairBtn.on('click', this, this.onRepair);
    view.showItemBtn.on('click', this, () => this.getService(ShowcaseService).showCollection(view.antique));
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ITEM_PATH', () => this.closeHandler());
  }

  /** The popup of the next star reports for both. */
  override closeHandler(): void {
    const { templateId } = this.view.antique;
    if (!this.handsOn && this.hasMediator(CollectionInfoViewMediator)) {
      this.notify('COLLECTION_RECRUIT_CLOSE', { templateId, exp: this.gained });
    }
    super.closeHandler();
  }

  private get gained(): number {
    return GameData.collectionLevelData.getCollectionExp() - this.openExp;
  }

  private onRepair(): void {
    const { antique } = this.view;
    if (!antique.active) {
      if (antique.canActive()) this.onActive();
      else ItemPathCmd.start(antique.getCollectTemplate().fragment);
    } else if (antique.getNextStarTemplate()) {
      this.handsOn = true;
      CollectionStarUpgradeCmd.start({ antique, recruitExp: this.gained });
      this.closeHandler();
    }
  }

  /** The antique itself goes before its fragments. */
  private onActive(): void {
    const { antique } = this.view;
    const collection = this.getService(CollectionService);
    this.getService(ProfileService).finishGuide(ACTIVE_GUIDE);
    if (antique.isHeld()) collection.useCollectionCard(antique.templateId);
    else collection.active(antique);
  }
}
