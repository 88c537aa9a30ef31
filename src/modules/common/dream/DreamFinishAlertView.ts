/*
 * Shows the ending a dream has reached, with its disc, its awards and the buttons that fit what is
 * left to take. draw() fills in the content from the context, and layout() then plays the entry:
 * the edge images slide in, and showInfo() brings the title and the floating parts. A new context
 * passes through both again, so each must be able to start over at any moment.
 */
import { drawTag, StagedResultView } from '@/component';
import type { Named } from '@/component/layout';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Ease, type List, type Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { DreamFinishContext } from '@/model/meta/quests/DreamFinishContext';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { DreamDisc } from './DreamDisc';
import type layout from './DreamFinishAlertView.layout';
import { DreamFinishAwardView } from './DreamFinishAwardView';

const TIME_TITLE_OUT_SHOW = 300;
const TIME_FLOAT = 240;
const TIME_FLOAT_DELAY = 200;
/** From so far below, the parts float up. */
const OFFSET_Y = 40;

export interface DreamFinishAlertView extends Named<typeof layout> {}

/** A dream has come to one of its endings. */
export class DreamFinishAlertView extends AbstractFullPopup {
  override celebrates = true;

  /** What floats in: its place, and its turn. */
  private floating: { part: Sprite; y: number; turn: number }[] = [];

  constructor(private context: DreamFinishContext) {
    super();
  }

  /**
   * Must run after the constructor has finished: draw() reads context, which is set only once
   * super() returns, and the initializer of floating would wipe the list made here.
   */
  override createChildren(): void {
    super.createChildren();
    const turns = [[this.infoBox, this.finishBg], [this.awardImg], [this.allAwardImg, this.buttonBox], [this.title]];
    // The y of each part is noted once, from the layout. showInfo() moves the parts, so an entry
    // started again halfway would otherwise take a shifted place for the right one.
    this.floating = turns.flatMap((parts, turn) => parts.map((part) => ({ part, y: part.y, turn })));
    this.returnBtn.on('click', this, this.onClose);
    this.okBtn.on('click', this, this.onClose);
    this.draw();
  }

  /** Everything comes in from the start. */
  override layout(): void {
    super.layout();
    const { topImg, bottomImg, titleImg, width } = this;
    for (const part of [topImg, bottomImg, titleImg, ...this.floating.map(({ part }) => part)]) {
      Tween.clearAll(part);
      part.visible = part === topImg || part === bottomImg;
    }
    // Both images take equally long to slide in from opposite sides. The end of the lower one's
    // tween starts showInfo().
    const ms = SpeedUtil.transformTime(StagedResultView.TIME_VIEW_BG);
    topImg.x = -width;
    bottomImg.x = width;
    Tween.to(topImg, { x: 0 }, ms);
    Tween.to(bottomImg, { x: 0 }, ms, Ease.sineInOut, () => this.showInfo());
  }

  /** Another ending takes the place of the one that shows. */
  setData(context: DreamFinishContext): void {
    this.context = context;
    this.draw();
    this.layout();
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  private draw(): void {
    const { dreamInfo: dream, firstFinish } = this.context;
    const { questsDreamData } = GameData;
    const stage = questsDreamData.dreamStageMap[questsDreamData.getDreamStageByQuest(dream.quest)];
    const award = stage?.getFinishAward();
    // Without a stage or an award there is nothing to take here, which counts as taken.
    const isTaken = !award || dream.receiveAwards.includes(award.id);
    const { name, awards } = dream.getTemplate();
    const { reached, all } = dream.countEndings();
    // Goes through a copy, because destroying a disc takes it out of the children while the loop
    // runs.
    for (const disc of [...this.infoBox.children]) disc.destroy();
    this.newImg.graphics.clear();
    if (stage) this.infoBox.addChild(new DreamDisc(stage.getTemplate()));
    if (firstFinish) drawTag(this.newImg.graphics, '新結局', 0, 0);
    this.nameLabel.text = stage?.getTemplate().name ?? name;
    this.title.text = `「${name}」已達成結局 ${reached}/${all}`;
    // This ending has been reached, so its awards are never covered. Those for all endings stay
    // covered until the dream is passed.
    fill(this.awardList, award?.awardItems ?? [], true, isTaken);
    fill(this.allAwardList, awards, dream.isPassed(), dream.finishAward > 0);
    // Shows one button when nothing is left to take, otherwise the pair. With the stage's award
    // taken but a pass award still open, okBtn is hidden, and returnBtn and pathBtn show.
    this.okBtn.visible = isTaken && !dream.hasPassAward();
    this.pathBtn.visible = this.returnBtn.visible = !this.okBtn.visible;
  }

  private showInfo(): void {
    const { titleImg } = this;
    const [titleMs, ms, delay] = [TIME_TITLE_OUT_SHOW, TIME_FLOAT, TIME_FLOAT_DELAY].map(SpeedUtil.transformTime);
    titleImg.scale(3).visible = true;
    Tween.to(titleImg, { scaleX: 1, scaleY: 1 }, titleMs, Ease.backOut);
    // The first tween serves as a delay and leaves alpha at 0. Before the times are adapted, turns
    // 0 to 3 begin at 200, 440, 680 and 920 ms, and each part then rises 40 in 240 ms.
    for (const { part, y, turn } of this.floating) {
      // A button that can't be seen yet takes no tap.
      Tween.to(part, { alpha: 0 }, delay + turn * ms, Ease.linear, () => {
        Object.assign(part, { visible: true, y: y + OFFSET_Y });
        Tween.to(part, { alpha: 1, y }, ms);
      });
    }
  }
}

function fill(list: List, awards: readonly AwardItem[], isFinish: boolean, received: boolean): void {
  list.itemRender = DreamFinishAwardView;
  list.array = awards.map((awardItem) => ({ awardItem, isFinish, received }));
}
