import { type SkinName, skins, skinUrl } from '@/component/layout/skins';
import { paper, seal } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Sprite, stamp } from '@/engine';
import { WarriorElementData } from '@/model/meta/warrior/WarriorElementData';

const GROUNDS: SkinName[] = [
  'elementAll',
  'elementMetal',
  'elementWood',
  'elementWater',
  'elementFire',
  'elementEarth',
];
const SIZE = skins.elementAll.width;
const FONT_SIZE = 25;

/** A filter for heroes of one element, or of all. A tap raises "E_SELECT" with its data. */
export class WarriorElement extends Sprite {
  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.on('mousedown', null, () => stamp(this));
    this.on('click', this, this.onTap);
  }

  override get dataSource(): WarriorElementData | null {
    return super.dataSource;
  }

  override set dataSource(data: WarriorElementData | null) {
    this.dataSource?.offFlagChange(this, this.draw);
    super.dataSource = data;
    data?.onFlagChange(this, this.draw);
    this.draw();
  }

  override destroy(destroyChildren?: boolean): void {
    this.dataSource?.offFlagChange(this, this.draw);
    super.destroy(destroyChildren);
  }

  private draw(): void {
    const { graphics, dataSource: data } = this;
    graphics.clear();
    if (!data) return;
    const { id, name } = data.type;
    const middle = SIZE / 2;
    drawPicture(graphics, skinUrl(GROUNDS[id] ?? 'elementAll'), 0, 0, SIZE, SIZE);
    if (data.hasFlag(WarriorElementData.FLAG_SELECTED)) graphics.drawCircle(middle, middle, middle, null, seal[500], 4);
    const style = { font: 'title', size: FONT_SIZE, color: paper[50], align: 'center', valign: 'middle' } as const;
    graphics.fillText(name[0] ?? '', middle, middle, style);
  }

  private onTap(): void {
    if (this.dataSource) Dispatcher.dispatch(this, 'E_SELECT', this.dataSource);
  }
}
