import { type Claim, ClaimRow, ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { SharpPlusAwardTemplate } from '@/conf/activity/activity';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './SharpPlusSingleAwardView.layout';

/** Raises "RECEIVE_AWARD" with its id, and "ACQUIRE_SCORE" while there are points to get. */
export class SharpPlusSingleAwardViewItem extends ClaimRow<SharpPlusAwardTemplate> {
  protected override readonly events = { claim: 'RECEIVE_AWARD', go: 'ACQUIRE_SCORE' };

  protected describe(award: SharpPlusAwardTemplate): Claim {
    const { sharpData } = GameData;
    const { score: need, awards } = award;
    const state = sharpData.getAwardState(award);
    return {
      text: GameResource.fill('貢獻度達到<#o>{0}<#n>', need),
      progress: { value: sharpData.singleScore, need },
      state: state === 'unreached' ? 'go' : state,
      awards,
    };
  }

  protected override alsoFollows() {
    return [GameData.sharpData];
  }

  protected override payloadOf({ id }: SharpPlusAwardTemplate): number {
    return id;
  }
}

export interface SharpPlusSingleAwardView extends Named<typeof layout> {}

/** What the player's own part of the server's score brings. */
export class SharpPlusSingleAwardView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = SharpPlusSingleAwardViewItem;
    new ListEntrance(this.awardList, 'rise');
    follow(this, GameData.sharpData, this.draw);
    this.draw();
  }

  /** What was taken lies below the rest. */
  private draw(): void {
    const { sharpData } = GameData;
    const isTaken = (award: SharpPlusAwardTemplate) => +(sharpData.getAwardState(award) === 'received');
    const awards = sharpData.singleAwardList.sort((a, b) => isTaken(a) - isTaken(b) || a.id - b.id);
    this.awardList.array = awards;
    this.nothingView.visible = !awards.length;
  }
}
