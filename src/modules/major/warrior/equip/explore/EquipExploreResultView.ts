/*
 * Reveals the explorations of one request line by line and closes with their total. `showAward`
 * resets the list and starts `step`, which adds a line and is called again when that line has slid
 * in. Stamina and progress advance with the lines, although the counter may already hold the final
 * value. `isFinish` and `end` steer this: a close during the run only hurries it, and "E_FINISH"
 * follows the total.
 */
import { AwardStrip, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { EquipExploreTemplate } from '@/conf/gear/EquipExploreTemplate';
import { AwardItem } from '@/conf/item/AwardItem';
import { GuideView } from '@/core/ui';
import { Ease, type PointerEvt, type Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { Cd } from '@/model/meta/profile/Cd';
import type { Explored } from '@/model/service/common/gear/ExploreService';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './EquipExploreResultView.layout';
import { EquipExploreResultViewItem } from './EquipExploreResultViewItem';
import { costOf, costText, staminaCounter, staminaView } from './stamina';

export const COMPLETE_GUIDE = 201;
const AMULET_GUIDE = 11607;
/**
 * The way is longer than the panel's height of 552, so a line starts out of sight below it.
 */
const SLIDE = { way: 620, ms: 200 };
const GAP = 6;
/** The head names the place's chief awards; the lines show all. */
const HEAD = { cell: 80, width: 262, most: 3 };

export interface EquipExploreResultView extends Named<typeof layout> {}

/** What the explorations of one request have brought, line by line. Raises "E_FINISH" when their total stands. */
export class EquipExploreResultView extends AbstractPopup implements GuideClient {
  override celebrates = true;
  readonly exploreTemplate: EquipExploreTemplate;
  /** The stamina as the screen shows it: it goes down with the lines. */
  readonly showCd = new Cd(staminaCounter().templateId);
  /** No line is coming in. */
  isFinish = true;
  /** The lines that are left don't wait for their turn. */
  end = true;

  /**
   * Shared with the rest of the game: found pieces are added to it here, and the selected slot
   * decides what the button offers.
   */
  private readonly record = GameData.itemData.equipExplore;
  private readonly lines: Sprite[] = [];
  private awards: Explored[] = [];

  constructor(placeId: number) {
    super(true);
    this.exploreTemplate = GameConfig.getEquipExploreTemplate(placeId)!;
  }

  /** How many explorations a repeat asks for. */
  get count(): number {
    return this.record.isTenExplore ? 10 : 1;
  }

  /** The player holds as many as the place aims at. */
  get isReached(): boolean {
    return this.record.hasNum >= this.exploreTemplate.showNum;
  }

  override createChildren(): void {
    super.createChildren();
    const { name, majorAwardList, targetId } = this.exploreTemplate;
    const strip = this.awardBox.addChild(new AwardStrip(HEAD.cell));
    strip.width = HEAD.width;
    strip.setAwards(majorAwardList.slice(0, HEAD.most).map((award) => award.getTemplate()));
    this.placeLabel.text = name;
    writeIn(this.targetBox, `目標：<#c>${GameConfig.getItemTemplate(targetId)?.name}<#n>`, { size: 24 });
    this.refreshShowCd();
    this.staminaBox.addChild(staminaView(this.showCd));
    // Updates are ignored while lines come in, as they would overwrite the stamina that is being
    // counted down.
    staminaCounter().onUpdate(this, () => this.isFinish && this.refreshShowCd());
    this.drawProgress(false);
    this.drawRepeat();
  }

  override onClose(e?: PointerEvt): void {
    // The first close during a run lets the remaining lines appear at once; the popup goes only
    // with a close after that.
    if (this.isFinish) super.onClose(e);
    else this.end = true;
  }

  showAward(awards: Explored[]): void {
    // An empty answer leaves the earlier record and its state as they are.
    if (!awards.length) return;
    for (const line of this.lines.splice(0)) line.destroy();
    this.awards = awards;
    this.isFinish = this.end = false;
    this.recordPanel.vScrollBar?.stopScroll();
    this.recordPanel.scrollTo(0, 0);
    this.drawProgress(false);
    this.drawRepeat();
    this.step();
  }

  /** Shows the counter's stamina, and so much on top as the lines to come have taken. */
  refreshShowCd(spent = 0): void {
    const { value, startTime, buyTime } = staminaCounter();
    this.showCd.setCd({ value: value + spent, startTime, buyTime });
    this.showCd.update();
  }

  getGuideList(): number[] {
    return [AMULET_GUIDE, COMPLETE_GUIDE];
  }

  /**
   * The amulet guide waits until the run is over and the amulet needs no more exploring; the other
   * one needs only the aim to be reached. Both point at the same button, and only for a slot that
   * holds a piece.
   */
  getGuideTarget(id: number): Sprite | null {
    const slot = this.record.selectEquip;
    if (!this.visible || !slot?.item) return null;
    const hasAll = slot.isAmulet && !slot.hasFlag(WarriorEquip.FLAG_EXPLORE) && this.isFinish;
    return (id === AMULET_GUIDE ? hasAll : this.isReached) ? this.completeBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  private step(): void {
    const { awards, lines } = this;
    // One line more than there are awards: for ten of them, index 10 is the total.
    while (lines.length <= awards.length) {
      const line = lines.length < awards.length ? this.createLine(lines.length) : this.createTotal();
      // The position is the index times one line's height and gap, which relies on lines of equal
      // height.
      this.recordPanel.addChild(line).y = lines.length * (line.height + GAP);
      lines.push(line);
      // When hurried, the loop adds the rest without a tween. Otherwise it returns after one line
      // and the tween's end resumes it.
      if (this.end) continue;
      const ms = SpeedUtil.transformTime(SLIDE.ms);
      this.scrollToEnd(ms);
      // A line that slides would lengthen the panel, so only its drawing moves.
      Tween.from(line, { pivotY: -SLIDE.way }, ms, Ease.sineOut, () => this.step());
      return;
    }
    this.isFinish = this.end = true;
    this.scrollToEnd(0);
    GuideView.check();
    this.event('E_FINISH');
  }

  private createLine(index: number): Sprite {
    const { awards, record } = this;
    const found = AwardItem.mergeAwardItemList(awards[index].awardItems);
    // The counter has already paid for the whole request, so the cost of the lines still to come
    // is put back on top: for ten awards that is the cost of 9 at the first line and of 0 at the
    // last.
    this.refreshShowCd(costOf(awards.length - index - 1));
    // Counted per line, so that the progress grows with the list and `isReached` is settled when
    // the total is made.
    record.addHasNum(found.find(({ id }) => id === record.targetTemplateId)?.num ?? 0);
    this.drawProgress(true);
    return new EquipExploreResultViewItem(found, awards[index].order, record.targetTemplateId);
  }

  private createTotal(): Sprite {
    const { selectEquip } = this.record;
    // A worn piece offers the forge only once the aim is reached; an empty slot leads back to the
    // equipment. Everything else, including no slot at all, falls through to the plain close
    // label.
    const back = selectEquip?.item ? this.isReached && '返回鍛造' : selectEquip && '返回裝備';
    this.completeBtn.label = back || '關閉';
    const all = AwardItem.mergeAwardItemList(this.awards.flatMap(({ awardItems }) => awardItems));
    return new EquipExploreResultViewItem(all, EquipExploreResultViewItem.TOTAL, this.record.targetTemplateId);
  }

  private scrollToEnd(ms: number): void {
    const { recordPanel, lines } = this;
    const last = lines[lines.length - 1];
    // Not below 0, so a list shorter than the panel stays at its top. A last line ending at 700
    // gives 700 - 552 = 148.
    const end = Math.max(0, last.y + last.height - recordPanel.height);
    // The panel must take in the new line before the bar can move to it.
    recordPanel.refresh();
    if (ms) recordPanel.vScrollBar?.tweenTo(end, ms);
    else {
      recordPanel.vScrollBar?.stopScroll();
      recordPanel.scrollTo(0, end);
    }
  }

  private drawRepeat(): void {
    this.exploreBtn.label = GameResource.fill('再探{0}次', this.count);
    writeIn(this.costBox, costText(this.count), { align: 'center', bold: true });
  }

  private drawProgress(tween: boolean): void {
    const { progressBar } = this;
    const [{ hasNum }, { showNum }] = [this.record, this.exploreTemplate];
    // The bar stops at full, so 20 of 15 gives 1 while the label still says 20/15. The inner
    // maximum avoids a division by zero.
    const value = Math.min(1, hasNum / Math.max(1, showNum));
    progressBar.label = GameResource.fill('{0}/{1}', GameResource.getLongNumber(hasNum), showNum);
    // Ends a movement still under way, which would otherwise pull the bar back to an older value.
    Tween.clearAll(progressBar);
    if (tween) Tween.to(progressBar, { value }, SpeedUtil.transformTime(SLIDE.ms));
    else progressBar.value = value;
  }
}
