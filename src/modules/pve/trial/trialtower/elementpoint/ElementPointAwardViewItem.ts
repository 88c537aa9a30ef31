import { type Claim, ClaimRow, TooltipProxy } from '@/component';
import type { ElementTierTemplate } from '@/conf/trial/trial';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

/** A tier, and who has passed it first. */
export class ElementPointAwardViewItem extends ClaimRow<ElementTierTemplate> {
  protected override readonly events = { claim: 'E_RECEIVE' };
  private readonly tooltip = new TooltipProxy(this.textBox);

  protected describe({ id, allAwardItems }: ElementTierTemplate): Claim {
    const record = GameData.elementPointData.elementTierRecordMap[id];
    const name = record && TextUtil.escape(record.name);
    const first = name ? GameResource.fill('首通：<#o>{0}<#n>', name) : '尚無人通關';
    this.tooltip.toolTipData = name ? GameResource.fill('<#o>{0}<#n>最先通關了第{1}層', name, id) : null;
    return {
      awards: allAwardItems,
      text: GameResource.fill('第{0}層　{1}', id, first),
      state: !record ? 'unreached' : record.received ? 'received' : 'due',
      label: record ? undefined : '未首通',
    };
  }

  protected override payloadOf({ id }: ElementTierTemplate): number {
    return id;
  }
}
