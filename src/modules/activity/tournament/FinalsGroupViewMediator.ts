import { CommonRuleView } from '@/core/ui';
import { FinalsGroup } from '@/model/meta/tournament/FinalsGroup';
import type { FinalsNode } from '@/model/meta/tournament/FinalsNode';
import type { TournamentService } from '@/model/service/activity/tournament/TournamentService';
import { AbstractPopupMediator } from '@/view';
import type { FinalsGroupView } from './FinalsGroupView';

/** The tabs of the player's own finals. */
const [MATCHES, AWARDS] = [1, 2];
const RULE = 8603;

/** Drives the bracket of a tournament, as a page of its hub. */
export abstract class FinalsGroupViewMediator<V extends FinalsGroupView> extends AbstractPopupMediator<V> {
  protected abstract readonly service: TournamentService;

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.on('REFRESH_SELECTED', this, this.selectGroup);
    view.on('VIEW_FINAL_NODE', this, this.onView);
    view.cheerBtn.on('click', null, () => service.getGuessChampinList());
    view.recordBtn.on('click', null, () => service.getMyFinals(MATCHES));
    view.awardBtn.on('click', null, () => service.getMyFinals(AWARDS));
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.inspireBtn.on('click', null, () => service.getInspireList());
    service.enterOwnMatch(true);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.service.championNotice, () => {
      this.view.onUpdate();
      if (this.view.isSeen) this.service.enterOwnMatch();
    });
  }

  private selectGroup(type: number): void {
    for (const group of this.service.data.finalsGroupList.toReversed()) {
      group.setFlag(FinalsGroup.FLAG_SELECTED, group.type === type);
      if (group.type === type) this.view.selectGroup(group);
    }
  }

  /** A game that is fought now is watched; of all others the records show. */
  private onView(node: FinalsNode): void {
    if (node.isFought) this.service.watchFinals(node.index);
    else this.service.getFinalsRecordList(node.index);
  }
}
