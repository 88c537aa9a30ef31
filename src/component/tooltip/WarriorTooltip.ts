import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { GameUtil } from '@/model/meta/GameUtil';
import { GameResource } from '@/utils/GameResource';
import { showWarrior, type WarriorSource } from '../warrior/shownWarrior';
import { WarriorView } from '../warrior/WarriorView';
import { attributeLines } from './attributes';
import { CardTooltip } from './CardTooltip';

/** A hero: his element, his power and what he can do. */
export class WarriorTooltip extends CardTooltip {
  protected readonly cell = new WarriorView(88, 80, false);

  override setTooltipData(source: WarriorSource): void {
    super.setTooltipData(source);
    const warrior = showWarrior(source);
    if (!warrior) return;
    const { color, form, level } = warrior;
    this.itemColor = color;
    this.cell.dataSource = source;
    const element = GameConfig.getWarriorElementTemplate(form?.elementType ?? 0)?.name ?? '';
    const fc = source && 'getFc' in source ? source.getFc() : 0;
    const facts = [
      element,
      level ? GameUtil.getShowLevel(level) : '',
      fc ? `戰力 ${GameResource.getLongNumber(fc)}` : '',
    ];
    this.drawCard({
      name: form?.name ?? '',
      color: ColorTemplate.getHexColor(color),
      kind: facts.filter(Boolean).join('  '),
      text: attributeLines(source).join('<br>'),
    });
  }
}
