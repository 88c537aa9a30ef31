import { AbstractFullTabPopupMediator } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import type { WarriorPhoto } from '@/model/meta/warrior/WarriorPhoto';
import { WarriorPhotoInfoContext } from '@/model/meta/warrior/WarriorPhotoInfoContext';
import { GameApp } from '@/view';
import type { WarriorPhotoInfoCmd } from '../../commands';
import type { WarriorPhotoInfoView } from './WarriorPhotoInfoView';

declare module '@/core/mvc' {
  interface Notifications {
    WARRIOR_PHOTO_LIST_REFRESH: undefined;
  }
}

export class WarriorPhotoInfoViewMediator extends AbstractFullTabPopupMediator<
  WarriorPhotoInfoView,
  WarriorPhotoInfoCmd
> {
  override closeWhenFullPopup = false;
  override closeOtherPopup = false;
  override hideTopChat = true;

  override onRegister(): void {
    const { view } = this;
    view.on('SWITCH_WARRIOR', this, this.onSwitch);
    view.on('HIDE_PART', this, this.hidePart);
    super.onRegister();
  }

  override onRemove(): void {
    this.hidePart(false);
    this.notify('WARRIOR_PHOTO_LIST_REFRESH');
    super.onRemove();
  }

  protected override get pageContext(): WarriorPhotoInfoContext {
    const { photo, currentFeature, element } = this.view;
    return new WarriorPhotoInfoContext(photo, currentFeature, element);
  }

  private onSwitch(photo: WarriorPhoto): void {
    this.view.photo = photo;
    this.view.updateFeatureList();
  }

  /** The bars and the resources go and come with the page's controls. */
  private hidePart(hides: boolean): void {
    const { uiStatus } = GameData;
    this.view.showBars(!hides);
    this.hideRes = hides;
    if (hides) uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_FULL_SHOW_DRAWING);
    else uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_FULL_SHOW_DRAWING);
    GameApp.getInstance().checkCoverLayer();
    uiStatus.refresh();
  }
}
