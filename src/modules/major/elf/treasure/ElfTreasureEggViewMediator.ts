import { FeatureId } from '@/conf/feature/FeatureId';
import { TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { ElfContext } from '@/model/meta/elf/ElfContext';
import type { ElfTreasureEggContext } from '@/model/meta/elf/ElfTreasureContext';
import { GameData } from '@/model/meta/GameData';
import { ElfTreasureService } from '@/model/service/common/elf/ElfTreasureService';
import { HornService } from '@/model/service/common/social/HornService';
import { ElfCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import type { ElfTreasureEggView } from './ElfTreasureEggView';

const STOPPED = '已停止尋蹤，可在背包中重新使用尋蹤圖';

/** Goes on to the next map, or stops. However the popup ends, what the egg held enters the bag then. */
export class ElfTreasureEggViewMediator extends AbstractPopupMediator<ElfTreasureEggView> {
  private readonly elves = this.getService(ElfTreasureService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.stopBtn.on('click', this, this.onPathElf);
    view.goOnBtn.on('click', this, this.onComplete);
    view.on('E_AUTO', this, this.onComplete);
    view.on('E_STOP', this, this.onStop);
  }

  /** A second egg can't show now, so what it holds goes into the bag at once. */
  override onStartAgain({ itemVO }: ElfTreasureEggContext): void {
    this.elves.takeFind(itemVO);
  }

  override onRemove(): void {
    GameData.elfTreasureData.eggViewOpen = false;
    if (GameData.inited) this.showAward();
    super.onRemove();
  }

  private onComplete(): void {
    this.closeHandler();
    this.elves.continueUseItem();
  }

  private onPathElf(): void {
    const { award, eggContext } = this.view;
    if (!award.getTemplate().isElf()) {
      this.onStop();
      return;
    }
    this.closeHandler();
    TipsView.showBlackAlert(STOPPED);
    ElfCmd.start(new ElfContext(FeatureId.ELF_UPGRADE, GameData.itemData.getItemById(eggContext.itemVO.id)));
  }

  private onStop(): void {
    this.closeHandler();
    TipsView.showBlackAlert(STOPPED);
    this.elves.checkTreasureLevelResult();
  }

  private showAward(): void {
    const { template, award, eggContext } = this.view;
    const names = [TextUtil.escape(GameData.profile.name), TextUtil.getItemShowText(award)];
    this.getService(HornService).announce(template?.hornid ?? 0, ...names);
    this.elves.takeFind(eggContext.itemVO);
  }
}
