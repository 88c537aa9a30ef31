import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';

/** A recipe of the festival's kitchen. Its photo is there from its first perfect dish on, and can be activated once. */
export class SupplementPhoto extends Flagable {
  static readonly SELECTED = 1;

  id = 0;
  name = '';
  /** The fish, and the seasonings, as items. */
  mainId = 0;
  selectIds: number[] = [];
  hasSupple = false;
  activated = false;

  canActivate(): boolean {
    return this.hasSupple && !this.activated;
  }

  enough(): boolean {
    return GameUtil.checkItem(this.mainId, 1);
  }

  checkStatus(): void {
    const { festivalSuppleIds, festivalSuppleActiveds } = GameData.festivalData.kitchen;
    this.hasSupple = festivalSuppleIds.includes(this.id);
    this.activated = festivalSuppleActiveds.includes(this.id);
    this.update();
  }
}
