import { AwardItem } from '@/conf/item/AwardItem';
import { AwardResultView, type Goods } from '@/core/ui';

/** What the player has found or won on his way. */
export function showAwards(awards: readonly Goods[], closed?: () => void): void {
  AwardResultView.alert({ awardList: AwardItem.generate(awards) }, closed);
}
