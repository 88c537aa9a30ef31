/*
 * Lays a cover and the word 跑堂 over a partner's cell while he has the waiter flag. They have a
 * layer of their own, painted after the cell itself at each redraw, so the base class's drawing
 * stays untouched.
 */
import { WarriorView } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { drawPicture } from '@/engine';
import { Warrior } from '@/model/meta/warrior/Warrior';

/** A partner who can wait on the guests, with a mark when he does. */
export class InnWaiterWarriorView extends WarriorView {
  private readonly markView = this.addLayer(55);

  protected override redraw(): void {
    super.redraw();
    const { cellSize } = this;
    const { graphics } = this.markView;
    const warrior = this.dataSource;
    // Has to come before the return, or a cell that now shows somebody else would keep the mark of
    // the waiter before him.
    graphics.clear();
    if (!(warrior instanceof Warrior) || !warrior.hasFlag(Warrior.FLAG_IS_WAITER)) return;
    drawPicture(graphics, skinUrl('cellCover'), 0, 0, cellSize, cellSize);
    graphics.fillText('跑堂', cellSize / 2, cellSize / 2, {
      font: 'title',
      size: 28,
      color: onDark.number,
      align: 'center',
      valign: 'middle',
    });
  }
}
