import { fillParent, ListProxy, PassTrack, SheetHeight } from '@/component';
import { View } from '@/engine';
import { BattlePassAwardViewItem, isMilestone, type PassStep } from './BattlePassAwardViewItem';
import { type BountyPass, priceOf } from './BountyPass';

/** Both tracks of a pass, level by level. */
export class BattlePassAwardView extends View {
  private readonly track = new PassTrack(BattlePassAwardViewItem, { free: '基礎' });
  readonly buyHighBtn = this.track.buyHighBtn;
  private readonly steps: PassStep[];
  /** The row that the list has last gone to. */
  private next = -1;

  constructor(readonly pass: BountyPass) {
    super();
    this.steps = pass.getData().levelList.map((template) => ({ pass, template }));
  }

  override createChildren(): void {
    super.createChildren();
    fillParent(this);
    this.addChild(this.track);
    new ListProxy(this.track.awardList);
    this.addChild(new SheetHeight(this.track.awardList));
  }

  /** Shows the first level with something to take, or else the one that is reached. */
  draw(): void {
    const { track, pass, steps } = this;
    const data = pass.getData();
    const { level, isBought } = pass.getState();
    track.setPrice({ money: priceOf(pass) }, isBought);
    track.setLevels(steps, data.levelsLeft ? isMilestone : null);
    const due = steps.findIndex(({ template }) => data.isDue(template));
    const next = due < 0 ? Math.max(0, level - 1) : due;
    if (next !== this.next) track.scrollTo(next);
    this.next = next;
  }
}
