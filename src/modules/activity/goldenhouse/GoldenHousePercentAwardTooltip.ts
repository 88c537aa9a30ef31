import { ItemTooltip } from '@/component';
import { sourcesText } from '@/component/tooltip/sourcesText';
import { AwardItem } from '@/conf/item/AwardItem';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { GameResource } from '@/utils/GameResource';

const WHOLE = 100;

/** Jade from the pool: a share of it, in percent. */
export class PoolShare extends AwardItem {
  boxRate = 0;
}

/** How much of the pool a cell of the ring pays. */
export class GoldenHousePercentAwardTooltip extends ItemTooltip {
  protected override describe({ boxRate }: PoolShare, template: ItemTemplate): string[] {
    const end = boxRate >= WHOLE ? '，並重置跨服獎池。' : '。';
    const text = '抽中時，獲得跨服獎池當前靈玉數量<{0}>{1}%<#n>的靈玉{2}';
    return [GameResource.fill(text, '#FF9C27', boxRate, end), sourcesText(template.path)];
  }
}
