import type { WarriorSource } from '../warrior/shownWarrior';
import { attributeLines } from './attributes';
import { ColumnsTooltip } from './ColumnsTooltip';

/** All attributes with which a hero fights. */
export class WarriorAttrTipsView extends ColumnsTooltip {
  override setTooltipData(warrior: WarriorSource): void {
    super.setTooltipData(warrior);
    this.drawColumns('屬性詳情', attributeLines(warrior));
  }
}
