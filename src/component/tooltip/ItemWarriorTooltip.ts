import { type ItemLike, templateOf, warriorOf } from '../item/shown';
import { WarriorTooltip } from './WarriorTooltip';

/** The hero whom a card or a fragment brings. */
export class ItemWarriorTooltip extends WarriorTooltip {
  override setTooltipData(item: unknown): void {
    const template = templateOf(item as ItemLike);
    if (template) super.setTooltipData(warriorOf(template));
  }
}
