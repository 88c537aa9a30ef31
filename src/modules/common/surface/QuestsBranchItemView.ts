/*
 * Draws one line of the branch panel and keeps its own height fitted to the wrapped goal. setData
 * takes a line of quests and follows its current quest; an update of that quest draws the line
 * again and reports a changed height, so that the panel can place the lines below anew. A tap
 * passes the line of quests on and does nothing else.
 */
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark, seal } from '@/component/layout/tokens';
import { Dispatcher, drawRichText, measureRichText, type PointerEvt, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { Quests } from '@/model/meta/quests/Quests';
import { QuestsData } from '@/model/meta/quests/QuestsData';
import type { QuestsParent } from '@/model/meta/quests/QuestsParent';
import { QuestsSeeInfo } from '@/model/meta/quests/QuestsSeeInfo';

const WIDTH = 204;
const LEFT = 12;
const ROOM = WIDTH - LEFT * 2;
const NAME_SIZE = 20;
const GOAL_SIZE = 18;
const GOAL_TOP = 33;
const FOOT = 8;
const AWARD_WAITS = '獎勵可領取';

/** A line of the branch panel: a quest and its goal. */
export class QuestsBranchItemView extends Sprite {
  /** With the line of quests. */
  static readonly SEE_PATH_QUEST = 'SEE_PATH_QUEST';
  static readonly QUESTS_REFRESH_HEIGHT = 'QUESTS_REFRESH_HEIGHT';

  questParent: QuestsParent | null = null;
  quests: Quests | null = null;
  private hasLine = false;

  constructor() {
    super();
    this.on('click', this, (e: PointerEvt) => {
      // The tap ends here, so the views that hold the line don't act on it as well.
      e.stopPropagation();
      Dispatcher.dispatch(this, QuestsBranchItemView.SEE_PATH_QUEST, this.questParent);
    });
  }

  setData(parent: QuestsParent | null): void {
    // Leaves the old quest before it is replaced; otherwise its updates would still redraw this
    // line.
    this.quests?.offUpdate(this, this.onUpdate);
    this.questParent = parent;
    this.quests = parent?.getQuests() ?? null;
    // Only the quest is followed: a changed flag or status of the parent shows at the next draw.
    this.quests?.onUpdate(this, this.onUpdate);
    this.draw();
  }

  /** Parts it from the next one. */
  drawLine(show: boolean): void {
    this.hasLine = show;
    this.draw();
  }

  private onUpdate(): void {
    // Kept from before the drawing, since draw sets the size. Only a real change is reported,
    // which saves the panel a new layout for each update.
    const { height } = this;
    this.draw();
    if (this.height !== height) Dispatcher.dispatch(this, QuestsBranchItemView.QUESTS_REFRESH_HEIGHT);
  }

  draw(): void {
    const { graphics, questParent, quests } = this;
    graphics.clear();
    if (!questParent) return;
    // A side story that is done stays for its award.
    const isDue = questParent instanceof QuestsSeeInfo && questParent.isCompassable();
    const goal = isDue ? AWARD_WAITS : (quests?.getQuestsDesc(onDark.soft).desc ?? '');
    const style = { font: 'body', size: GOAL_SIZE, color: '', wordWrap: true, width: ROOM };
    // Measured with the same parsed text, size and width as it is drawn with below, or the height
    // wouldn't fit. Without a goal it is 0.
    const goalHeight = goal ? measureRichText(TextUtil.parse(goal), style).height : 0;
    // A goal 44 high gives 33 + 44 + 8 = 85, and a line without a goal is 41 high. This must come
    // before the marks and the dividing line, which use the height.
    this.size(WIDTH, GOAL_TOP + goalHeight + FOOT);
    const selected = questParent.hasFlag(QuestsData.SELECT_QUEST);
    if (selected) {
      graphics.drawRect(3, 4, WIDTH - 6, this.height - 8, gold[300], null, 0, 0.16);
      graphics.drawRect(3, 4, 4, this.height - 8, seal[500]);
    }
    const name = questParent.getQuestsName();
    const nameColor = selected ? onDark.number : onDark.text;
    TextureUtil.drawRichText(graphics, name, LEFT, 19, {
      font: 'title',
      size: NAME_SIZE,
      color: nameColor,
      valign: 'middle',
    });
    // The quest's own state counts for the colour: a finished goal stands out even while its text
    // is still the goal.
    const goalColor = isDue || quests?.isCompassable() ? onDark.number : onDark.good;
    drawRichText(graphics, TextUtil.parse(goal), LEFT, GOAL_TOP, { ...style, color: goalColor });
    if (this.hasLine) graphics.drawRect(LEFT, this.height - 3, ROOM, 1, gold[500], null, 0, 0.6);
  }
}
