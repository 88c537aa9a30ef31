/*
 * Shows the followers as a crystal page and adds a button to follow them all. The tap raises
 * FAST_ADD without a list; the mediator of the frame supplies it.
 */
import type { Named } from '@/component/layout';
import { type RelationData, RelationList } from '@/model/meta/social/RelationData';
import { CrystalPage } from './CrystalPage';
import type layout from './FollowerView.layout';

export interface FollowerView extends Named<typeof layout> {}

/** Those who follow the player without being followed. */
export class FollowerView extends CrystalPage {
  protected readonly list = RelationList.FOLLOWERS;

  override createChildren(): void {
    super.createChildren();
    this.raiseOnTap(this.fastAddBtn, 'FAST_ADD');
  }

  protected override draw(data: RelationData): void {
    super.draw(data);
    // Read after the base has filled relationList, so the button turns gray as soon as the list is
    // empty.
    this.fastAddBtn.gray = !this.relationList.length;
  }
}
