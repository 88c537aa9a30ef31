import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { AbstractPopupMediator } from '@/view';
import type { FestivalDumplingSelectView } from './FestivalDumplingSelectView';

const DUMPLING_PACK = 24;
/** Such a guest has a taste of his own. */
const CHOOSY = 1;

export class FestivalDumplingSelectViewMediator extends AbstractPopupMediator<FestivalDumplingSelectView> {
  override hidePveSceneContent = false;
  private isGiven = false;

  override onRegister(): void {
    super.onRegister();
    this.view.okBtn.on('click', this, this.give);
    this.view.setData(GameData.itemData.getItemPack(DUMPLING_PACK));
  }

  override onRemoveNotify(): void {
    super.onRemoveNotify();
    if (!this.isGiven) this.notify('DUMPLING_SEND_VIEW_CLOSE');
  }

  private give(): void {
    const { selectItem, pointId } = this.view;
    if (!selectItem) {
      TipsView.showAlert('請選擇贈送的餃子');
      return;
    }
    const { templateId } = selectItem;
    const guest = GameData.pveData.getPvePoint(pointId)?.getFestivalDumplingDialogue();
    if (!GameUtil.checkItem(templateId, 1, false) || !guest) return;
    if (guest.received) {
      TipsView.showAlert('已贈送過當前客人餃子');
      return;
    }
    this.isGiven = true;
    GameData.festivalData.dumplings.dumplingSendId = templateId;
    this.removeMediator(this);
    const targetId = guest.type === CHOOSY ? guest.compareDumpling(templateId) : guest.dialogues[1];
    this.notify('DUMPLING_SEND_COMPLETE', { pvePoint: pointId, targetId });
  }
}
