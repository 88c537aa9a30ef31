import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { MazeData } from '@/model/meta/maze/MazeData';
import type { MazeNextLevelContext } from '@/modules/pve/commands';
import { AbstractPopup } from '@/view';
import { MazeNextLevelItemView } from './MazeNextLevelItemView';
import type layout from './MazeNextLevelView.layout';

const [TASKS, BOXES, ROOMS] = [1, 2, 3];

export interface MazeNextLevelView extends Named<typeof layout> {}

/** Before the player leaves a level: how much of it he has seen. */
export class MazeNextLevelView extends AbstractPopup {
  private mazeData: MazeData | null = null;

  constructor(private readonly context: MazeNextLevelContext) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.yesBtn.on('click', this, this.onYes);
    this.cancelBtn.on('click', this, this.onClose);
  }

  setData(mazeData: MazeData | null): void {
    this.mazeData?.offUpdate(this, this.draw);
    this.mazeData = mazeData;
    mazeData?.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { mazeData, context, rowBox } = this;
    if (!mazeData) return;
    const counts = mazeData.currentLevelPointTypeNum();
    for (const row of [...rowBox.children]) row.destroy();
    const tasks = [
      { type: ROOMS, needNum: counts.roomCount, finishNum: counts.enteredRoomCount },
      { type: TASKS, needNum: counts.questsNum, finishNum: counts.finishNum },
      { type: BOXES, needNum: counts.boxNum, finishNum: counts.openBoxNum },
    ];
    for (const [i, task] of tasks.entries()) {
      rowBox.addChild(new MazeNextLevelItemView(task)).y = i * (MazeNextLevelItemView.HEIGHT + 4);
    }
    const isLast = !mazeData.getNextMazeLevelTemplate();
    const isDone = tasks.every(({ needNum, finishNum }) => finishNum >= needNum);
    const question = isLast ? '是否離開迷宮？' : '是否繼續前往下一層？';
    const text = context.text?.trim() || `${isDone ? '' : '本層還有<#r>未完成事項<#n>，'}${question}`;
    writeIn(this.questionSp, text, { size: 24, align: 'center' });
    if (!isLast) return;
    this.yesBtn.label = '離開迷宮';
    this.cancelBtn.label = '繼續探索';
  }

  private onYes(): void {
    if (this.context.yesHandler() === false) return;
    this.mouseEnabled = false;
    this.onClose();
  }
}
