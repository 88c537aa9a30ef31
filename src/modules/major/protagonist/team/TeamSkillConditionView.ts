import { ListCell, writeIn } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { Box, drawPicture } from '@/engine';
import type { TeamSkillCondition } from './conditions';

const [WIDTH, HEIGHT] = [306, 40];
const MARK = 28;

/** A condition, with a tick or a cross. */
export class TeamSkillConditionView extends ListCell<TeamSkillCondition> {
  private readonly textBox = this.addChild(new Box())
    .pos(MARK + 8, 0)
    .size(WIDTH - MARK - 12, HEIGHT);

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  protected draw({ str, isEnough }: TeamSkillCondition): void {
    const mark = isEnough ? 'ui/warrior/condition_correct.png' : 'ui/warrior/condition_wrong.png';
    this.graphics.clear();
    drawPicture(this.graphics, mark, 0, (HEIGHT - MARK) / 2, MARK, MARK);
    writeIn(this.textBox, str, { color: isEnough ? onPaper.good : onPaper.bad });
  }
}
