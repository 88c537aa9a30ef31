import { GameConfig } from '@/conf/GameConfig';
import type { Sprite } from '@/engine';
import { TooltipProxy } from './TooltipProxy';

/** Tooltips that need only one line to be attached. */
export class ToolTipList {
  /** A press on the sprite shows the text of a rule. */
  static setRuleTooltip(sprite: Sprite, ruleId: number): TooltipProxy {
    return new TooltipProxy(sprite, GameConfig.getRuleTemplate(ruleId)?.content ?? null);
  }
}
