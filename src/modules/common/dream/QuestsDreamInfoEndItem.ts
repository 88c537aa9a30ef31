/*
 * Shows one quest of a stage as done, current or waiting, and fits its own height to the text and
 * awards. setData may be called again with another quest, so it sets every part each time, hidden
 * ones included. The owner reads the height after setData to place the next line, and calls
 * moveView once the line is in place.
 */
import { AwardStrip, dressGround, Stamp } from '@/component';
import type { Named } from '@/component/layout';
import { motion } from '@/component/layout/tokens';
import { Dispatcher, Ease, Tween, View } from '@/engine';
import type { DreamStage } from '@/model/meta/quests/DreamStage';
import type { Quests } from '@/model/meta/quests/Quests';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type layout from './QuestsDreamInfoEndItem.layout';

const PADDING = 16;
const SLIDE = 48;

export interface QuestsDreamInfoEndItem extends Named<typeof layout> {}

/** A quest of a stage; the last one shows what it brings. Its go button raises "E_PATH" with the quest. */
export class QuestsDreamInfoEndItem extends View {
  private readonly awardList = new AwardStrip(70);
  private readonly stamp = new Stamp();
  private quests: Quests | null = null;

  constructor() {
    super();
    this.createView('QuestsDreamInfoEndItem');
    const { awardBox, stateBox } = this;
    awardBox.addChild(this.awardList).width = awardBox.width;
    stateBox.addChild(this.stamp).pos(stateBox.width / 2, stateBox.height / 2);
    // Reads the field at the tap, so the event carries the quest from the latest setData.
    this.pathBtn.on('click', null, () => Dispatcher.dispatch(this, 'E_PATH', this.quests));
  }

  setData(quests: Quests, stage: DreamStage): void {
    const { introLabel, awardBox } = this;
    const { id, name, intro, items } = quests.getTemplate();
    const isDone = quests.isFinished();
    // At most one of done, current and waiting holds: a finished quest is not current even if the
    // dream still points to it.
    const isCurrent = !isDone && stage.getDreamInfo()?.quest === id;
    this.quests = quests;
    this.nameLabel.text = name;
    introLabel.text = intro;
    awardBox.visible = id === stage.getTemplate().endQuest && items.length > 0;
    // The intro wraps, so its height counts only after its text is set; this line must stay below
    // that.
    awardBox.y = introLabel.y + introLabel.height + 10;
    this.awardList.setAwards(awardBox.visible ? items : [], isDone ? 'received' : 'none');
    // An intro 28 high ends at 84 and gives a row of 100; with awards the box stands at 94, ends
    // at 164 and gives 180.
    this.height = (awardBox.visible ? awardBox.y + awardBox.height : introLabel.y + introLabel.height) + PADDING;
    dressGround(this.ground, isCurrent ? 'rowOwn' : 'row');
    this.pathBtn.visible = isCurrent;
    this.waitLabel.visible = !isCurrent && !isDone;
    this.stamp.show(isDone ? '已完成' : '');
  }

  /** Slides in, after those with a lower number. */
  moveView(order: number): void {
    const [ms, delay] = [motion.unroll, order * 2 * motion.stagger].map(SpeedUtil.transformTime);
    // The tween takes the present x as its goal, so it is made before the shift; made after it,
    // the line would come to rest 48 too far right.
    Tween.to(this, { x: this.x, alpha: 1 }, ms, Ease.sineOut, null, delay);
    this.x += SLIDE;
    this.alpha = 0;
  }
}
