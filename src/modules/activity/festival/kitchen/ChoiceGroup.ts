import { writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';

const WIDTH = 412;
const HEAD = 42;
const CELL = { x: 8, y: 56, pitch: 102, columns: 4 };

/** Things of one kind to choose from, with how many may and must be chosen. */
export class ChoiceGroup extends Sprite {
  private readonly nameBox = new Sprite().size(140, HEAD);
  private readonly countBox = new Sprite().size(220, HEAD);

  constructor(
    name: string,
    cells: readonly Sprite[],
    private readonly least: number,
    private readonly most: number,
  ) {
    super();
    const { nameBox, countBox } = this;
    TextureUtil.drawSkin(this.graphics, 'rowHead', 0, 0, WIDTH, HEAD);
    writeIn(nameBox.pos(16, 0), name, { on: 'dark', font: 'title', size: 24, color: gold[100] });
    countBox.pos(WIDTH - 236, 0);
    cells.forEach((cell, i) => {
      cell.pos(CELL.x + (i % CELL.columns) * CELL.pitch, CELL.y + Math.floor(i / CELL.columns) * CELL.pitch);
    });
    this.addChildren(nameBox, countBox, ...cells);
    this.size(WIDTH, CELL.y + Math.ceil(cells.length / CELL.columns) * CELL.pitch);
    this.drawTitle(0);
  }

  drawTitle(num: number): void {
    const { least, most, countBox } = this;
    const text = GameResource.fill('<{0}>（已選{1}/{2}）<#n>', num >= least ? '#71FF45' : '#FF8A7A', num, most);
    writeIn(countBox, text, { on: 'dark', size: 22, align: 'right' });
  }
}
