import type { Item } from '@/model/meta/item/Item';
import { ElfService } from '@/model/service/common/elf/ElfService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import { type ElfReplaceView, GUIDE_REPLACE } from './ElfReplaceView';

/** Stands for all spirits where the player asks for their sources. */
const ANY_SPIRIT = 39900004;

/** Lies over the field or the order. */
export class ElfReplaceViewMediator extends AbstractPopupMediator<ElfReplaceView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('REPLACE', this, this.onReplace);
    view.toGetBtn.on('click', this, () => ItemPathCmd.start(ANY_SPIRIT));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ITEM_PATH', () => this.closeHandler());
  }

  private onReplace(elf: Item): void {
    this.getService(ProfileService).finishGuide(GUIDE_REPLACE);
    this.getService(ElfService).changeElfPos(elf.id, this.view.posIndex);
    this.closeHandler();
  }
}
