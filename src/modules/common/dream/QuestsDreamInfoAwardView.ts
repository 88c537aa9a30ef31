/*
 * Shows two kinds of award: a row for each ending, and one strip for completing them all. Both are
 * drawn from the same dream record, and an update of that record runs draw again, so a claim needs
 * no further call from the mediator. Stamp and button share one spot and are set together.
 */
import { AwardStrip, dressButton, Stamp, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { DreamInfo } from '@/model/meta/quests/DreamInfo';
import { AbstractPopup } from '@/view';
import { QuestsDreamInfoAwardItem } from './QuestsDreamInfoAwardItem';
import type layout from './QuestsDreamInfoAwardView.layout';

export interface QuestsDreamInfoAwardView extends Named<typeof layout> {}

/** What each ending of a dream brings, and all of them together. */
export class QuestsDreamInfoAwardView extends AbstractPopup {
  readonly dreamInfo: DreamInfo;
  private readonly passList = new AwardStrip(88);
  private readonly stamp = new Stamp(true);

  constructor(dreamId: number) {
    super(true);
    // The dream must be in the map, since createChildren subscribes to it without a check.
    this.dreamInfo = GameData.questsDreamData.dreamInfoMap[dreamId];
  }

  override createChildren(): void {
    super.createChildren();
    const { passBox, receiveBtn } = this;
    this.awardList.itemRender = QuestsDreamInfoAwardItem;
    passBox.addChild(this.passList).width = passBox.width;
    // The middle of the button, 504 + 62 = 566 across and 632 + 26 = 658 down.
    this.addChild(this.stamp).pos(receiveBtn.x + receiveBtn.width / 2, receiveBtn.y + receiveBtn.height / 2);
    this.dreamInfo.onUpdate(this, this.draw);
    this.draw();
  }

  draw(): void {
    const { dreamInfo: dream } = this;
    const { name, awards } = dream.getTemplate();
    const isTaken = dream.finishAward > 0;
    // The rows get the stage and not the award, because they also need its name, secrecy and
    // finish count.
    this.awardList.array = dream.getFinishAwards().map(({ stage }) => GameData.questsDreamData.dreamStageMap[stage]);
    writeIn(this.countBox, `達成「${name}」的全部結局`, { on: 'dark', size: 23, bold: true });
    this.passList.setAwards(awards);
    this.stamp.show(isTaken ? '已領取' : '');
    // An award ready to claim comes first. After that a taken one passes null for the button and
    // leaves the stamp, and one not yet earned gets the 'off' button.
    if (dream.hasPassAward()) dressButton(this.receiveBtn, { label: '領取', dot: true });
    else dressButton(this.receiveBtn, isTaken ? null : { label: '未達成', kind: 'off' });
  }
}
