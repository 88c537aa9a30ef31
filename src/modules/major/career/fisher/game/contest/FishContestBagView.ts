import { writeIn } from '@/component';
import { getFishScore } from '@/model/meta/career/fishScore';
import { GameResource } from '@/utils/GameResource';
import { FishPopupBagView } from '../../FishPopupBagView';
import { FishContestItemView } from './FishContestItemView';

/** The room of the button that sells. */
const SALE = 90;

/** What this round has brought so far, and its score. */
export class FishContestBagView extends FishPopupBagView {
  override readonly packIndexes: readonly number[] = [21];

  constructor() {
    super({ cell: FishContestItemView, tooltips: 'tap' });
  }

  override createChildren(): void {
    super.createChildren();
    this.saleBtn.visible = false;
    this.height -= SALE;
  }

  override refresh(tween = false): void {
    super.refresh(tween);
    const fish = this.packs.flatMap((pack) => pack.getItemList());
    const score = fish.reduce((sum, item) => sum + getFishScore(item), 0);
    const text = GameResource.fill('當前數量：{0}條　　當前積分：<#o>{1}<#n>', fish.length, score);
    writeIn(this.countBox, text, { size: 22 });
  }
}
