import type { ElfTemplate } from '@/conf/elf/elf';
import { GameConfig } from '@/conf/GameConfig';
import type { Notice } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ElfService } from '@/model/service/common/elf/ElfService';
import { ElfPhotoInfoCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import type { ElfPhotoView } from './ElfPhotoView';

export class ElfPhotoViewMediator extends AbstractPopupMediator<ElfPhotoView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('ELF_PHOTO_CLICK', this, this.onCard);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ELF_PHOTO_REFRESH', () => this.view.updateRecord());
    this.onNotify('ELF_PHOTO_ACTIVATE_SUCC', this.onActivated);
  }

  private onCard({ id }: ElfTemplate): void {
    if (GameData.elfData.isPhotoActivate(id)) this.getService(ElfService).initElfPhoto(id);
    else ElfPhotoInfoCmd.start(id);
  }

  /** The awards show even when the player has left the tab by then. */
  private onActivated({ data: id }: Notice<'ELF_PHOTO_ACTIVATE_SUCC'>): void {
    const { view } = this;
    const awardList = GameConfig.getElfTemplate(id)?.photoAwardList ?? [];
    const showAwards = () => AwardResultView.alert({ awardList }, () => this.removed || view.checkPanelY());
    const card = view.cardOf(id);
    TipsView.showTextTweenEffect('active_succ', { end: showAwards });
    if (card) TipsView.showEffect('tavern_open_card', card.activateView, 0, 0, { scale: 1.4 });
    view.updateRecord();
  }
}
