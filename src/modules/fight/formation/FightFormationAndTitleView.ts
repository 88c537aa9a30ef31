import { FightTitleView } from '@/component/fight/FightTitleView';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { FightFormationView } from './FightFormationView';

/** The farthest figure stands between the two heads, below their bars. */
const HEADROOM = 96;

/** The line-up against another player, with both of them above it. */
export class FightFormationAndTitleView extends FightFormationView {
  readonly titleView: FightTitleView;
  protected override headroom = HEADROOM;

  constructor(record: FightRecord) {
    super(record);
    this.titleView = new FightTitleView(record, true, true);
  }

  override createChildren(): void {
    super.createChildren();
    this.addChild(this.titleView);
  }

  /** Power and life follow the line-up. */
  override drawRefresh(): void {
    super.drawRefresh();
    this.titleView.drawTitle();
  }
}
