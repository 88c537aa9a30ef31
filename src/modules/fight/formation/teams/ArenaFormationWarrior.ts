import { FormationWarriorCell } from '@/component/formation/FormationWarriorCell';
import { gold, ink } from '@/component/layout/tokens';
import type { List, Sprite, SpriteLayer } from '@/engine';

/** Lies over the tick of those who are placed. */
const SEAL = { radius: 15, right: 11, top: 11 };

/** A hero in the list below the field. He carries the number of the team that he stands in. */
export class ArenaFormationWarrior extends FormationWarriorCell {
  private teamOf: (templateId: number) => number = () => 0;
  private readonly teamLayer: SpriteLayer = this.addLayer(56);

  /** The list shows such cells. `teamOf` tells the number of a hero's team, from 1; 0: he is free. */
  static fill(list: List, teamOf: (templateId: number) => number): void {
    list.itemRender = ArenaFormationWarrior;
    list.on('cell', list, (cell: Sprite) => {
      if (cell instanceof ArenaFormationWarrior) cell.teamOf = teamOf;
    });
  }

  protected override redraw(): void {
    super.redraw();
    const { graphics } = this.teamLayer;
    graphics.clear();
    const team = this.dataSource ? this.teamOf((this.dataSource as { templateId: number }).templateId) : 0;
    if (!team) return;
    const { radius, right, top } = SEAL;
    const x = this.cellSize - right;
    graphics.drawCircle(x, top, radius, ink[900], gold[300], 2);
    graphics.fillText(String(team), x, top, {
      font: 'title',
      size: 20,
      color: gold[100],
      align: 'center',
      valign: 'middle',
    });
  }
}
