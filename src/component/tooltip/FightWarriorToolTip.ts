import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { type FightWarrior, FULL_MORALE } from '@/model/meta/fight/FightWarrior';
import { GameUtil } from '@/model/meta/GameUtil';
import { GameResource } from '@/utils/GameResource';
import { WarriorView } from '../warrior/WarriorView';
import { CardTooltip } from './CardTooltip';

/** A fighter: how he is, and what weighs on him. */
export class FightWarriorToolTip extends CardTooltip {
  protected readonly cell = new WarriorView(88, 80, false);

  override setTooltipData(fighter: FightWarrior): void {
    super.setTooltipData(fighter);
    const { level, hp, maxHp, morale, elementType } = fighter;
    const color = fighter.getColor();
    this.itemColor = color;
    this.cell.dataSource = fighter;
    const element = GameConfig.getWarriorElementTemplate(elementType)?.name ?? '';
    const facts = [element, level ? GameUtil.getShowLevel(level) : ''];
    this.drawCard({
      name: this.nameOf(fighter),
      color: ColorTemplate.getHexColor(color),
      kind: facts.filter(Boolean).join('　'),
      text: [
        `生命 <#g>${GameResource.getLongNumber(hp)}<#n>/${GameResource.getLongNumber(maxHp)}`,
        `神 <#o>${morale}<#n>/${FULL_MORALE}`,
      ].join('<br>'),
    });
  }

  protected nameOf(fighter: FightWarrior): string {
    return fighter.getFormTemplate()?.name ?? fighter.name;
  }
}
