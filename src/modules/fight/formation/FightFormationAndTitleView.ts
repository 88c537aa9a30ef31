import { FightTitleView } from '@/component/fight/FightTitleView';
import type { FightRecord } from '@/model/meta/FightRecord';
import { FightFormationView } from './FightFormationView';

/** The line-up against another player, with both of them above it. */
export class FightFormationAndTitleView extends FightFormationView {
  readonly titleView: FightTitleView;

  constructor(record: FightRecord) {
    super(record);
    this.titleView = new FightTitleView(record, true, true);
  }

  override createChildren(): void {
    super.createChildren();
    this.addChild(this.titleView);
  }
}
