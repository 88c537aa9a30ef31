import { type Claim, ClaimRow, ListEntrance, SheetHeight } from '@/component';
import { ListProxy } from '@/component/list/ListProxy';
import type { ShareQuests, ShareQuestsData } from '@/model/meta/activity/ShareQuestsData';
import { GameResource } from '@/utils/GameResource';
import { RevelPageView } from './RevelPageView';

/** Its progress is the whole server's, and may go beyond the need. */
class RevelAreaGoalViewItem extends ClaimRow<ShareQuests> {
  protected override readonly events = { claim: 'E_REVEL_SHARE_RECEIVE', go: 'E_REVEL_SHARE_ONPATH' };

  protected describe(goal: ShareQuests): Claim {
    const { desc, needNum, needFc, awardsList } = goal.getTemplate();
    return {
      state: goal.isReceived() ? 'received' : goal.isAvailable() ? 'due' : 'go',
      awards: awardsList.slice(0, 1),
      text: GameResource.fill(desc, needNum, GameResource.getLongNumber(needFc)),
      progress: { value: goal.num, need: needNum, label: `${goal.num}/${needNum}` },
    };
  }

  protected override payloadOf({ templateId }: ShareQuests): number {
    return templateId;
  }
}

/** What the whole server reaches together. */
export class RevelAreaGoalView extends RevelPageView {
  override createChildren(): void {
    super.createChildren();
    this.listView.itemRender = RevelAreaGoalViewItem;
    new ListProxy(this.listView);
    new ListEntrance(this.listView, 'slide');
    this.addChild(new SheetHeight(this.listView));
  }

  setData({ shareQuestsList }: ShareQuestsData): void {
    this.listView.array = shareQuestsList ?? [];
  }
}
