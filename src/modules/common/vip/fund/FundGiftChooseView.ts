import { ChooseAwardView } from '@/component';
import type { FundGiftItem } from '@/model/meta/activity/FundGiftGroup';

/** The player chooses the award of a fund's day. */
export class FundGiftChooseView extends ChooseAwardView {
  constructor(readonly day: FundGiftItem) {
    super({ awards: day.template?.awards ?? [], title: '自選禮包', first: 0, names: true });
  }
}
