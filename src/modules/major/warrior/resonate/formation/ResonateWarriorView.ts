/*
 * Shows one form in the formation's list, with its name and, where needed, a cover. The list hands
 * a form to each cell through dataSource, which moves the flag listener from the old form to the
 * new one and redraws. Marks lie on a sprite of their own above the hero's picture, so draw can
 * clear them without touching it.
 */
import { TooltipBox, WarriorView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark } from '@/component/layout/tokens';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { Dispatcher, Sprite } from '@/engine';
import { Warrior } from '@/model/meta/warrior/Warrior';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';

const [WIDTH, HEIGHT] = [126, 144];

/** A form that could stand in the resonance; covered while it does. A tap raises "WARRIOR_SELECT" with it. */
export class ResonateWarriorView extends TooltipBox {
  readonly warriorView = this.addChild(new WarriorView());
  /**
   * Added last so that the cover lies over the hero's picture.
   */
  private readonly markView = this.addChild(new Sprite());

  constructor() {
    super();
    const { warriorView } = this;
    this.size(WIDTH, HEIGHT);
    // Leaves taps to this cell, which decides in onClick whether the form may be picked.
    warriorView.pos((WIDTH - warriorView.width) / 2, 10).mouseEnabled = false;
    this.markView.pos(warriorView.x, warriorView.y);
    // The inner view no longer gets the mouse, so its tooltip settings are taken over by the cell.
    this.tooltipClass = warriorView.tooltipClass;
    this.tooltipDelay = warriorView.tooltipDelay;
  }

  /**
   * A setter overridden alone would hide the inherited getter and make reads undefined, so both
   * are declared.
   */
  override get dataSource(): WarriorFormState | null {
    return super.dataSource;
  }

  override set dataSource(form: WarriorFormState | null) {
    // Has to come before the assignment, while dataSource is still the old form. Otherwise a cell
    // that is given another form would go on being redrawn by the old one.
    this.dataSource?.offFlagChange(this, this.draw);
    super.dataSource = this.tooltipData = this.warriorView.dataSource = form;
    this.name = `form${form?.templateId ?? ''}`;
    form?.onFlagChange(this, this.draw);
    this.draw();
  }

  override onClick(): void {
    // A form that is not actived can be seen but raises nothing.
    if (this.dataSource?.actived) Dispatcher.dispatch(this, 'WARRIOR_SELECT', this.dataSource);
  }

  private draw(): void {
    const { dataSource: form, warriorView } = this;
    const { graphics } = this.markView;
    const size = warriorView.cellSize;
    warriorView.hasRedPoint = !!form?.hasFlag(Warrior.FLAG_RESONATE_AVAILABLE_POS);
    // Cleared before the return for an empty cell, so the name and cover of its last form do not
    // stay behind.
    graphics.clear();
    if (!form) return;
    const style = { align: 'center', valign: 'middle' } as const;
    const color = ColorTemplate.getHexColorInBright(form.color);
    // The mark sprite shares the picture's corner, so these are measures of the picture: centred,
    // 18 below its lower edge.
    graphics.fillText(form.template.name, size / 2, size + 18, { ...style, font: 'body', size: 18, bold: true, color });
    // From here on just the forms that stand in the formation are drawn upon.
    if (!form.hasFlag(Warrior.FLAG_RESONATE_POS)) return;
    TextureUtil.drawSkin(graphics, 'cellCover', 0, 0, size, size);
    graphics.fillText('已上陣', size / 2, size / 2, {
      font: 'title',
      size: 24,
      color: onDark.number,
      stroke: ink[900],
      ...style,
    });
  }
}
