import { dressButton, dressPrice, ItemView_104_96, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { View } from '@/engine';
import type layout from './StaminaWayView.layout';
import type { StaminaWay } from './staminaWays';

export interface StaminaWayView extends Named<typeof layout> {}

/** One way to more stamina. */
export class StaminaWayView extends View {
  private readonly cell = new ItemView_104_96();

  constructor(buttonName: string) {
    super();
    this.createView('StaminaWayView');
    this.itemBox.addChild(this.cell);
    this.button.name = buttonName;
  }

  setData({ icon, name, desc, state, isOpen, action }: StaminaWay): void {
    this.cell.dataSource = icon;
    this.nameLabel.text = name;
    writeIn(this.descBox, desc);
    writeIn(this.stateBox, state, { size: 20, color: isOpen ? onPaper.good : onPaper.warn });
    if (typeof action !== 'string') dressPrice(this.button, action);
    else dressButton(this.button, { label: action, kind: isOpen ? 'primary' : 'off' });
  }
}
