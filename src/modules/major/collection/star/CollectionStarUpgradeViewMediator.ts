import { GuideView, TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameUtil } from '@/model/meta/GameUtil';
import { CollectionService } from '@/model/service/common/devil/CollectionService';
import { CollectionStarUpgradeCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import type { CollectionStarUpgradeView } from './CollectionStarUpgradeView';

const REPAIRED = 'repair_succ';

export class CollectionStarUpgradeViewMediator extends AbstractPopupMediator<
  CollectionStarUpgradeView,
  CollectionStarUpgradeCmd
> {
  override onRegister(): void {
    const { view } = this;
    view.repairBtn.on('click', this, this.onRepair);
    view.returnBtn.on('click', this, () => this.closeHandler());
    super.onRegister();
  }

  override preLoadAssets(): void {
    super.preLoadAssets();
    AssetsUtil.preLoad(AssetsUtil.getTextEffectUrl(REPAIRED));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('COLLECTION_REPAIR', () => TipsView.showTextTweenEffect(REPAIRED));
    this.onNotify('ITEM_PATH', () => this.closeHandler());
  }

  override closeHandler(): void {
    const { antique, gained } = this.view;
    this.notify('COLLECTION_REPAIR_CLOSE', { templateId: antique.templateId, exp: gained });
    super.closeHandler();
  }

  /** What is short leads to its sources, and from there back to this antique. */
  private onRepair(): void {
    const { antique } = this.view;
    const reopen = () => CollectionStarUpgradeCmd.start({ antique, recruitExp: 0 });
    if (antique.getNextStarTemplate()) {
      if (GameUtil.checkItemConsumeList(antique.getStarCosts(), true, true, reopen)) {
        this.getService(CollectionService).repair(antique);
      } else this.removeMediator(this);
    }
    GuideView.finishPathGuide();
  }
}
