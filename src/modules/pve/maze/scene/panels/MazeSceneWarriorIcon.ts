import { ListCell, WarriorView } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { ink, onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { MazeWarrior } from '@/model/meta/maze/MazeWarrior';

const [SIZE, HEIGHT] = [84, 102];
/** Below the diamonds of the head's frame. */
const LIFE_Y = 88;
/** From this share of his life on he is in danger. */
const WEAK = 0.3;

/** A hero of the run with his life. A tap raises "WARRIOR_CURE" with him. */
export class MazeSceneWarriorIcon extends ListCell<MazeWarrior> {
  private readonly head = this.addChild(new WarriorView(SIZE, SIZE - 8, false));
  private readonly lifeView = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(SIZE, HEIGHT);
    this.head.showStar = false;
    this.head.mouseEnabled = false;
    this.on('click', this, () => this.dataSource && Dispatcher.dispatch(this, 'WARRIOR_CURE', this.dataSource));
  }

  protected draw({ templateId, hpPercent, alive, onFormation }: MazeWarrior): void {
    this.head.dataSource = GameData.warriorData.getWarrior(templateId);
    this.head.cellView.gray = this.head.itemView.gray = !alive;
    const { graphics } = this.lifeView;
    graphics.clear();
    const style = { font: 'title', stroke: ink[900], strokeWidth: 4, valign: 'middle' } as const;
    if (!alive) graphics.fillText('陣亡', SIZE / 2, 40, { ...style, size: 26, color: onDark.bad, align: 'center' });
    else if (onFormation) graphics.fillText('戰', 21, 18, { ...style, size: 20, color: onDark.good, align: 'center' });
    drawPicture(graphics, skinUrl('barBgSmall'), 0, LIFE_Y, SIZE, 14, { grid: skinGrid('barBgSmall') });
    const fill = hpPercent <= WEAK ? 'barFillSmallRed' : 'barFillSmallGreen';
    const width = hpPercent * (SIZE - 6);
    if (width > 0)
      drawPicture(graphics, skinUrl(fill), 3, LIFE_Y + 3, Math.max(10, width), 8, { grid: skinGrid(fill) });
  }
}
