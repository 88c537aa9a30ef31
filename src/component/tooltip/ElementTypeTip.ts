import { GameConfig } from '@/conf/GameConfig';
import { TextTooltip } from './TextTooltip';

/** The element of a hero, by its number. */
export class ElementTypeTip extends TextTooltip {
  override setTooltipData(elementType: unknown): void {
    const element = GameConfig.getWarriorElementTemplate(Number(elementType));
    super.setTooltipData(element ? `屬性：<${element.color}>${element.name}<#n>` : '');
  }
}
