import { BaseTooltip } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { RichText } from '@/engine';
import type { FarmLand } from '@/model/meta/career/FarmLand';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

const MARGIN = { x: 22, y: 18 };
const WIDEST = 396;

/** What grows on a plot, how long it still needs, and what it will bring. */
export class FarmLandTooltip extends BaseTooltip {
  private text: RichText | null = null;

  override setTooltipData(land: FarmLand): void {
    const troubles = GameConfig.getSheetList('farmEvent', 'id').filter(({ id }) => land.hasEventByType(id));
    const rest = land.ripeAt - DateUtil.now();
    const lines = [
      `<#o>${land.getPlantTemplate()?.name ?? ''}<#n>${land.mutate && rest <= 0 ? '（變異）' : ''}`,
      `${land.pos}號土地·${land.getLevelTemplate()?.name ?? ''}`,
      rest > 0 ? GameResource.getRemainTime(rest, '還要<#g>{0}<#n>成熟') : '<#g>已成熟<#n>',
      GameResource.fill('預計收成：<#g>{0}斤<#n>', land.getReapNum()),
      ...troubles.map(({ name }) => `<#r>${name}中，會減產<#n>`),
    ];
    super.setTooltipData(land);
    this.text = this.createHtmlText(this.text, MARGIN.x, MARGIN.y, WIDEST, lines.join('<br>'), 6);
    const { contextWidth, contextHeight } = this.text;
    this.size(Math.ceil(contextWidth) + 2 * MARGIN.x, Math.ceil(contextHeight) + 2 * MARGIN.y);
  }
}
