import { skinUrl } from '@/component/layout/skins';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { CheckBox, HBox } from '@/engine';
import type { PickEntry, PickGrid } from './PickGrid';

const GAP = 36;

/** A box for each of some qualities, which ticks all its things in a grid at once. */
export class QualityChecks extends HBox {
  private readonly checks = new Map<number, CheckBox>();

  constructor(
    private readonly grid: PickGrid,
    colors: readonly number[],
  ) {
    super();
    this.space = GAP;
    for (const color of colors) {
      const check = this.addChild(new CheckBox(skinUrl('check'), `全選${ColorTemplate.getName(color)}色`));
      const labelColors = ColorTemplate.getHexColorInBright(color);
      Object.assign(check, { name: `color${color}`, selectedSkin: skinUrl('checkOn'), labelSize: 22, labelColors });
      check.on('click', this, this.onCheck, [color]);
      this.checks.set(color, check);
    }
    grid.on('PICK_CHANGE', this, this.draw);
  }

  /** To be called when the grid lists other things. */
  draw(): void {
    for (const [color, check] of this.checks) check.selected = this.grid.areAllPicked(ofColor(color));
  }

  private onCheck(color: number): void {
    const { grid } = this;
    grid.pickAll(ofColor(color), !grid.areAllPicked(ofColor(color)));
    // The box has switched itself, also where there was nothing to tick.
    this.callLater(this, this.draw);
  }
}

const ofColor = (color: number) => (entry: PickEntry) => entry.item.template.color === color;
