import { GameConfig } from '@/conf/GameConfig';
import { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import { type ItemLike, templateOf } from '../item/shown';
import { WarriorTooltip } from './WarriorTooltip';

/** The hero whom a card or a fragment brings. */
export class ItemWarriorTooltip extends WarriorTooltip {
  override setTooltipData(item: unknown): void {
    const template = templateOf(item as ItemLike);
    if (!template) return;
    const form = template.isFragment()
      ? WarriorFormTemplate.getWarriorByFragment(template.id)
      : GameConfig.getWarriorFormTemplate(template.target);
    super.setTooltipData(form ?? GameConfig.getWarriorTemplate(template.target));
  }
}
