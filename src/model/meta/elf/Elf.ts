import { ElfAwakenTemplate } from '@/conf/elf/elf';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { type Attributes, ItemInstance } from '@/model/meta/item/ItemInstance';

/** How far a spirit has been raised. One that never was has no such record. */
export class Elf extends ItemInstance {
  /** Flags of a spirit's item: it can gain a star or open its awakening, and it can gain a level. */
  static readonly FLAG_STAR = 4;
  static readonly FLAG_LEVEL = 8;

  level = 1;
  exp = 0;
  star = 1;
  /** Spirits of its own kind that have gone into it. */
  starConsumeCount = 0;
  /** Stages lit on the way to the next star. */
  awakenStage = 0;
  openAwaken = false;

  /** Its own attack, without what it inherits from the protagonist, and what its awakening has added. */
  getAttributes(): Attributes {
    const template = this.item.getElfTemplate();
    if (!template) return {};
    const { attKey, attRate } = template;
    const stages = this.getLitStages();
    const attack = stages.reduce((sum, { att }) => sum + att, this.item.getElfLevelTemplate()?.[attKey] ?? 0);
    const cr = stages.reduce((sum, stage) => sum + stage.cr, 0);
    return { [attKey]: Math.ceil(attack * attRate), ...(cr > 0 && { cr: cr * attRate }) };
  }

  /** Its blows fall between these shares of its attack, in percent. */
  getForce(): { floorForce: number; ceilForce: number } {
    const star = this.item.getElfStarTemplate();
    const stage = GameConfig.getElfAwakenTemplate(this.item.templateId, this.awakenStage);
    return {
      floorForce: stage?.floorForce || (star?.floorForce ?? 0),
      ceilForce: stage?.ceilForce || (star?.ceilForce ?? 0),
    };
  }

  getFc(): number {
    const { floorForce, ceilForce } = this.getForce();
    return Math.floor((FormulaUtil.evalFc(this.getAttributes()) * (floorForce + ceilForce)) / 200);
  }

  /** All that its levels have cost. */
  getLevelCosts(): AwardItem[] {
    const levels = GameConfig.getGroup('elfLevel', 'color', this.item.template.color);
    return merged(levels.filter(({ level }) => level < this.level).flatMap((level) => level.getConsumeList()));
  }

  /** All that its stars and its awakening have cost, the spirits among it. */
  getStarCosts(): AwardItem[] {
    const { templateId } = this.item;
    const stars = GameConfig.getGroup('elfStar', 'elfId', templateId).filter(({ star }) => star < this.star);
    const steps = [...stars, ...this.getLitStages()];
    return merged([...steps.flatMap(({ consume }) => consume), { id: templateId, num: this.starConsumeCount }]);
  }

  /** All stages once for each star that it has awakened to, and those on the way to the next. */
  private getLitStages(): ElfAwakenTemplate[] {
    const { templateId } = this.item;
    const stages = ElfAwakenTemplate.getStages(templateId);
    const awakened = GameConfig.getGroup('elfStar', 'elfId', templateId).filter(
      ({ awaken, star }) => awaken && star <= this.star,
    );
    return [...awakened.flatMap(() => stages), ...stages.filter(({ stage }) => stage <= this.awakenStage)];
  }
}

const merged = (goods: readonly Goods[]) => AwardItem.mergeAwardItemList(goods.filter(({ num }) => num > 0));
