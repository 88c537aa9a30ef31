import { GameData } from '@/model/meta/GameData';
import type { WarriorPhoto } from '@/model/meta/warrior/WarriorPhoto';
import { WarriorPhotoInfoContext } from '@/model/meta/warrior/WarriorPhotoInfoContext';
import { AbstractPopupMediator } from '@/view';
import { WarriorPhotoInfoCmd } from '../../commands';
import type { WarriorPhotoListView } from './WarriorPhotoListView';

const ALL = 0;

export class WarriorPhotoListViewMediator extends AbstractPopupMediator<WarriorPhotoListView> {
  /** An entry has advanced since the player last saw the grid. */
  private hasPhotoUpdate = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_SELECT', view, view.selectElement);
    view.on('E_PHOTO_CLICK', this, this.open);
    GameData.warriorData.onUpdate(this, this.onHeroes);
    view.selectElement(ALL);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_PHOTO_UPDATE', this.onPhotoUpdate);
    this.onNotify('WARRIOR_PHOTO_LIST_REFRESH', this.onDetailClosed);
  }

  /** With a new hero all elements show again. Who looks at all of them stays where he is. */
  private onHeroes(): void {
    const { view } = this;
    if (view.currentElement === ALL) view.drawProgress();
    else view.selectElement(ALL);
  }

  private open(photo: WarriorPhoto): void {
    WarriorPhotoInfoCmd.start(new WarriorPhotoInfoContext(photo, null, this.view.currentElement));
  }

  private onPhotoUpdate(): void {
    this.hasPhotoUpdate = true;
    this.view.drawProgress();
  }

  private onDetailClosed(): void {
    if (this.hasPhotoUpdate) this.view.changePanelY();
    this.hasPhotoUpdate = false;
  }
}
