/*
 * Extends a relation page with a crystal count and a button to collect from the whole list. Both
 * are refreshed by draw, which runs for the inherited updates and also on FRIEND_POINT_UPDATE. The
 * label and button are only declared here, so the layout of a subclass has to supply them under
 * these names.
 */
import { showDue } from '@/component';
import { CounterId } from '@/conf/profile/CounterId';
import type { Button, Label } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { RelationData } from '@/model/meta/social/RelationData';
import { RelationPage } from './RelationPage';

const CRYSTAL_RULE = 102;

/** A tab whose players send crystals. */
export abstract class CrystalPage extends RelationPage {
  declare crystalLabel: Label;
  declare fastReceiveBtn: Button;

  override createChildren(): void {
    super.createChildren();
    this.explain(this.crystalLabel, CRYSTAL_RULE);
    // The list number travels with the event, so one handler can serve several tabs.
    this.raiseOnTap(this.fastReceiveBtn, 'FAST_RECEIVE', this.list);
  }

  /**
   * The base must run first: RelationListView.setData removes this view's listeners from its old
   * data, which would take this one too if the same data were set again. The [data] is the
   * argument that draw needs.
   */
  override setData(data: RelationData | null): void {
    super.setData(data);
    data?.on('FRIEND_POINT_UPDATE', this, this.draw, [data]);
  }

  protected override draw(data: RelationData): void {
    super.draw(data);
    const takings = GameData.profile.getCd(CounterId.CRYSTAL_TAKINGS);
    // Shows what is left, not what is used: a value of 3 with a maximum of 20 reads 17/20.
    this.crystalLabel.text = `${takings.getMax() - takings.getValue()}/${takings.getMax()}`;
    showDue(this.fastReceiveBtn, data.getTipNum(this.list) > 0);
  }
}
