import { GameData } from '@/model/meta/GameData';
import type { AvatarBox } from '@/model/meta/profile/AvatarBox';
import type { AvatarBoxData } from '@/model/meta/profile/AvatarBoxData';
import { AvatarBoxViewItem } from './AvatarBoxViewItem';
import { DecorationView } from './DecorationView';

/** Frames round the player's head, some of them for a time. */
export class AvatarBoxView extends DecorationView<AvatarBox> {
  setAvatarBoxData(store: AvatarBoxData): void {
    this.itemList.itemRender = AvatarBoxViewItem;
    this.follow(store);
  }

  getAvatarBox(): AvatarBox {
    return this.selected;
  }

  /** The default frame, then what a card can be used on, what can be worn, and the rest. */
  sortAvatarBox(list: AvatarBox[]): AvatarBox[] {
    return list.sort(
      (a, b) =>
        +b.isDefault() - +a.isDefault() ||
        +b.isEnable() - +a.isEnable() ||
        +a.expired - +b.expired ||
        a.templateId - b.templateId,
    );
  }

  protected override get entries(): AvatarBox[] {
    return this.sortAvatarBox(GameData.avatarBoxData.getShowAvatarBoxList());
  }

  protected override get selected(): AvatarBox {
    const { avatarBoxData } = GameData;
    return avatarBoxData.getAvatarBox(avatarBoxData.getKnownId(this.selectedId)) ?? this.entries[0];
  }

  protected override draw(): void {
    const { selected: box, useBtn } = this;
    const { profile, avatarBoxData } = GameData;
    const unlocks = box.isEnable() && !box.isForeverActive() && !box.isAddTime();
    this.drawHead(profile.avatar, box.templateId);
    this.labelUseButton(box.templateId === avatarBoxData.getKnownId(profile.avatarBox), unlocks);
    const first = box.expired ? this.pathBtn : useBtn;
    if (unlocks) this.place([useBtn, this.useBtnTip]);
    // Who can have it for good needs no more days of it.
    else if (box.isForeverActive()) this.place([first], [this.activeBtn, this.activeBtnTip]);
    else if (box.isAddTime()) this.place([first], [this.addTimeBtn, this.addTimeBtnTip]);
    else this.place([first]);
  }
}
