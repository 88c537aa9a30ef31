import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { WarriorWeaponPhotoItemView } from './WarriorWeaponPhotoItemView';
import type layout from './WarriorWeaponPhotoView.layout';

/** Further cards are simply there. */
const ENTERING = 12;
const SCROLL_MS = 300;

export interface WarriorWeaponPhotoView extends Named<typeof layout> {}

/** The handbook: a card for each weapon, the best first. */
export class WarriorWeaponPhotoView extends View {
  private readonly handbook = GameData.warriorData.weaponPhotoData;

  override createChildren(): void {
    this.createView('WarriorWeaponPhotoView');
    const { listView, handbook } = this;
    listView.itemRender = WarriorWeaponPhotoItemView;
    new ListEntrance(listView, 'slide', { limit: ENTERING });
    listView.array = handbook.getPhotoList();
    handbook.onUpdate(this, this.drawProgress);
    this.drawProgress();
    this.callLater(this, () => this.moveToRed(true));
  }

  /** To the next entry whose award waits. */
  moveToRed(atOnce = false): void {
    const index = this.handbook.getPhotoList().findIndex(({ isNew }) => isNew);
    if (index < 0) return;
    if (atOnce) this.listView.scrollTo(index);
    else this.listView.tweenTo(index, SCROLL_MS);
  }

  private drawProgress(): void {
    const { activateNum } = this.handbook;
    const { length } = this.handbook.getPhotoList();
    this.progressBar.value = activateNum / Math.max(1, length);
    this.progressBar.label = `${activateNum}/${length}`;
  }
}
