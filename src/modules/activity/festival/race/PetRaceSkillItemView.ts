import { CellView } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { ink, onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, measureTextWidth } from '@/engine';
import type { RaceBuff } from '@/model/meta/festival/race/PetRaceData';
import { GameData } from '@/model/meta/GameData';
import { PetRaceSkillTip } from './PetRaceSkillTip';

const NAME_SIZE = 20;

/** A skill of the race, with its name on the foot. */
export class PetRaceSkillItemView extends CellView<RaceBuff> {
  showName = true;

  constructor(cellSize = 106, contentSize = 96) {
    super(cellSize, contentSize);
    this.tooltipClass = PetRaceSkillTip;
  }

  protected redraw(): void {
    const { dataSource: buff } = this;
    this.itemView.graphics.clear();
    this.textView.graphics.clear();
    if (!buff) return;
    this.drawContent(`ui/petrace/${buff.icon}.png`);
    if (this.showName) this.drawName(buff.name);
  }

  private drawName(name: string) {
    const { cellSize } = this;
    const { graphics } = this.textView;
    const width = measureTextWidth(name, NAME_SIZE, 'title') + 24;
    const y = cellSize - 14;
    drawPicture(graphics, skinUrl('cellTag'), (cellSize - width) / 2, y, width, 28, { grid: skinGrid('cellTag') });
    graphics.fillText(name, cellSize / 2, y + 14, {
      font: 'title',
      size: NAME_SIZE,
      color: onDark.text,
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    });
  }
}

/** One that the player may cast, with how many he has. A tap raises "ON_CLICK_RACE_BUFF". */
export class PetRaceBuffItemView extends PetRaceSkillItemView {
  constructor() {
    super(92, 84);
    // A tap opens the popup, which tells of the skill.
    this.tooltipClass = null;
  }

  get template(): RaceBuff | null {
    return this.dataSource;
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'ON_CLICK_RACE_BUFF', this.template);
  }

  protected override redraw(): void {
    super.redraw();
    const { template } = this;
    const count = (template && GameData.petRaceData.raceBuffMap[template.id]) ?? 0;
    this.itemView.gray = !count;
    if (count) this.drawCount(count);
  }

  private drawCount(count: number) {
    const { graphics } = this.textView;
    graphics.drawCircle(this.cellSize - 12, 14, 15, '#C5341E', ink[900], 2);
    graphics.fillText(String(count), this.cellSize - 12, 14, {
      font: 'body',
      size: 20,
      bold: true,
      color: '#FFF',
      align: 'center',
      valign: 'middle',
    });
  }
}
