import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { clock } from '@/engine';
import type { ElfTreasureContext } from '@/model/meta/elf/ElfTreasureContext';
import { GameData } from '@/model/meta/GameData';
import { ElfTreasureService } from '@/model/service/common/elf/ElfTreasureService';
import { Banner } from '@/model/service/common/quests/banners';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopupMediator } from '@/view';
import type { ElfTreasureResultView } from './ElfTreasureResultView';
import { goOnTracking } from './followTracking';

const NEXT_QUEST_MS = 500;
const TIP_COLOR = '#FFF5D4';

/** Hands out the card that the player turns, and sends him on to the next quest. */
export class ElfTreasureResultViewMediator extends AbstractPopupMediator<ElfTreasureResultView> {
  /** At a login the cards come before the scene does. */
  override closeWhenScene = false;
  override closeWhenClean = false;
  private readonly elves = this.getService(ElfTreasureService);

  override onRegister(): void {
    super.onRegister();
    this.view.on('CARD_SELECT', this, this.onSelect);
  }

  /** Further cards can't show now, so what they hold goes into the bag at once. */
  override onStartAgain({ receiveItem }: ElfTreasureContext): void {
    this.elves.takeFind(receiveItem);
  }

  override onRemove(): void {
    if (GameData.inited) this.goOn();
    super.onRemove();
  }

  /** A map waits for the end of the popup, or the offer to use it would come up under the cards. */
  private onSelect(index: number): void {
    const { receiveItem } = this.view.context;
    const goesOn = GameData.elfTreasureData.goesOn();
    this.view.onSelect(index);
    const isMap = GameConfig.getItemTemplate(receiveItem.templateId)?.isElfTreasure();
    if (!isMap && this.elves.takeFind(receiveItem, !goesOn) && goesOn) {
      TipsView.showItemTip(receiveItem.templateId, String(receiveItem.num), 0, 0, TIP_COLOR);
    }
    this.elves.checkQuestsElfTreasureTip();
  }

  private goOn(): void {
    const { elfTreasureData, questsElfTreasureData } = GameData;
    this.elves.takeFind(this.view.context.receiveItem, !elfTreasureData.goesOn());
    this.notify('QUESTS_PATH_UPDATE');
    elfTreasureData.resultViewOpen = false;
    // This very map may have filled the bag.
    if (elfTreasureData.goesOn()) clock.once(null, SpeedUtil.transformTime(NEXT_QUEST_MS), null, goOnTracking);
    else this.elves.checkTreasureLevelResult();
    TipsView.showQuestsUpdate(Banner.FINISH, questsElfTreasureData.lastQuests);
  }
}
