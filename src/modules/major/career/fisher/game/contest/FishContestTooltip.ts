import type { ItemLike } from '@/component/item/shown';
import { ItemTooltip } from '@/component/tooltip/ItemTooltip';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { getFishScore } from '@/model/meta/career/fishScore';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { weightText } from '../../fishWords';

export class FishContestTooltip extends ItemTooltip {
  protected override describe(item: ItemLike, template: ItemTemplate): string[] {
    if (!(item instanceof Item)) return [GameData.itemData.getDesc(template), '<#g>越重、越稀有，分值越高<#n>'];
    return [
      GameData.itemData.getDesc(template),
      weightText(item),
      GameResource.fill('<#g>大賽積分<#n>　{0}分', getFishScore(item)),
    ];
  }
}
