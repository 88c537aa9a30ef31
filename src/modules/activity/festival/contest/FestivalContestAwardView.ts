/*
 * Lists a contest's single awards as rows to claim. The view sets the row class once and then
 * hands the list a newly sorted array on each draw. A row turns its award into text, items and a
 * state, and its events reach the mediator through the view.
 */
import { type Claim, ClaimRow, ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import type { FestivalContest } from '@/model/meta/festival/FestivalContest';
import type { ScoreAward } from '@/model/meta/festival/GoalAward';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FestivalContestAwardView.layout';

class ContestAwardRow extends ClaimRow<ScoreAward> {
  protected override readonly events = { claim: 'RECEIVE_AWARD', go: 'ACQUIRE_SCORE' };

  /**
   * `received` is asked first, so an award that is both received and available no longer shows as
   * due.
   */
  protected describe({ awards, score, received, available }: ScoreAward): Claim {
    return {
      text: GameResource.fill('貢獻度達到{0}', score),
      awards: AwardItem.generate(awards),
      state: received ? 'received' : available ? 'due' : 'go',
    };
  }

  protected override payloadOf({ id }: ScoreAward): number {
    return id;
  }
}

export interface FestivalContestAwardView extends Named<typeof layout> {}

/** What the player gets for his own share. Raises "RECEIVE_AWARD" with an award's id, and "ACQUIRE_SCORE" from one that is too far. */
export class FestivalContestAwardView extends AbstractPopup {
  constructor(readonly contest: FestivalContest) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = ContestAwardRow;
    new ListEntrance(this.awardList, 'slide');
    this.draw();
  }

  draw(): void {
    // Sorts a copy, since sorting in place would reorder the contest's own list. Open awards come
    // first, then by id: with 1 received, the order is 2, 3, 1.
    this.awardList.array = [...this.contest.singleList].sort(
      (a, b) => Number(a.received) - Number(b.received) || a.id - b.id,
    );
  }
}
