/*
 * Turns a beast's template, level and star into the attribute bonus it gives. The level row
 * supplies the base values and the star row a factor on them. `ClanGuards` creates the beasts from
 * records and adds up their bonuses.
 */
import type { ClanGuardLevelTemplate, ClanGuardStarTemplate, ClanGuardTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { Flagable } from '@/model/meta/Flagable';

export interface GuardRecord {
  id: number;
  templateId: number;
  level: number;
  star?: number;
  show?: boolean;
}

/** A beast that a clan owns. */
export class ClanGuard extends Flagable {
  /** It can gain a star now. */
  static readonly FLAG_READY = 1;

  id = 0;
  templateId = 0;
  level = 1;
  star = 0;
  /** The clan shows it. */
  show = false;
  /** The last feed has raised its level, which nobody has seen yet. */
  showUpgrade = false;

  static create(record: GuardRecord): ClanGuard {
    const guard = new ClanGuard();
    guard.setData(record);
    return guard;
  }

  override setData(record: GuardRecord): void {
    // The defaults stand before the spread, so a record that leaves out `star` or `show` means 0
    // and false, while given values win.
    super.setData({ star: 0, show: false, ...record });
  }

  /** What a beast gives at a level and a star. */
  static bonusOf(templateId: number, level: number, star: number): Record<string, number> {
    const row: ClanGuardLevelTemplate | null = GameConfig.getClanGuardLevelTemplate(templateId, level);
    // Without a star row the factor is 1, and the level's values count as they are.
    const { factor = 1 } = starOf(templateId, star) ?? {};
    const values = PropertyConstants.pick(row ?? {}, PropertyConstants.SECONDARR_PROP_LV_LIST);
    // Each value is rounded down by itself, before any sum: 105 at a factor of 1.5 gives 157, and
    // two such beasts give 314, not 315.
    return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, Math.floor(value * factor)]));
  }

  getTemplate(): ClanGuardTemplate {
    // The template must have a row; `getColor` would throw without one.
    return GameConfig.getClanGuardTemplate(this.templateId)!;
  }

  getColor(): number {
    return this.getTemplate().color;
  }

  getStarTemplate(): ClanGuardStarTemplate | null {
    return starOf(this.templateId, this.star);
  }

  isMaxStar(): boolean {
    // The sheet sets the limit: the star is the highest when no row follows it.
    return !starOf(this.templateId, this.star + 1);
  }

  isMaxLevel(): boolean {
    return !GameConfig.getClanGuardLevelTemplate(this.templateId, this.level + 1);
  }

  getBonus(): Record<string, number> {
    return ClanGuard.bonusOf(this.templateId, this.level, this.star);
  }
}

/**
 * Star rows go by colour, so beasts of one colour share their factors.
 */
const starOf = (templateId: number, star: number) =>
  GameConfig.getClanGuardStarTemplate(GameConfig.getClanGuardTemplate(templateId)?.color ?? 0, star);
