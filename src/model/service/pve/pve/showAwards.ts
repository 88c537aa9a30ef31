import { AwardResultView, type Goods } from '@/core/ui';
import { AwardItem } from '@/model/meta/item/AwardItem';

/** What the player has found or won on his way. */
export function showAwards(awards: readonly Goods[], closed?: () => void): void {
  AwardResultView.alert({ awardList: AwardItem.generate(awards) }, closed);
}
