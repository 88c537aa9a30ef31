import type { CreditTemplate } from '@/conf/favor/favor';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { Updater } from '@/model/meta/Updater';

/** The player's credit with all partners together. Their levels earn it. */
export class CreditData extends Updater {
  static readonly ITEM = 10100091;

  /** Levels whose award was taken. */
  creditReceivedList: number[] = [];

  get item(): Item {
    return GameData.itemData.getDefaultItem(CreditData.ITEM);
  }

  getCreditNum(): number {
    return this.item.num;
  }

  get creditLevel(): number {
    return this.getCreditList().findLast(({ creditNum }) => creditNum <= this.getCreditNum())?.id ?? 0;
  }

  getCreditList(): readonly CreditTemplate[] {
    return GameConfig.getSheetList('credit', 'id');
  }

  /** Null at the top. */
  getNextLevelTemplate(): CreditTemplate | null {
    return GameConfig.getCreditTemplate(this.creditLevel + 1);
  }

  canReceive(level: number): boolean {
    return level <= this.creditLevel && !this.creditReceivedList.includes(level);
  }
}
