import { GameConfig } from '@/conf/GameConfig';
import type { StrengthenChainTemplate } from '@/conf/gear/StrengthenChainTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { GameResource } from '@/utils/GameResource';
import { TextTooltip } from './TextTooltip';

/** What a hero gains from strengthening all six pieces alike: at the level that he has, and at the next. */
export class StrengthenChainTooltip extends TextTooltip {
  override setTooltipData(data: unknown): void {
    const { strengthenChainLevel: level, equipList } = (data as Warrior).gear;
    const [now, next] = [level, level + 1].map((at) => GameConfig.getStrengthenChainTemplate(at));
    const lines = now ? [title('當前', now), gains(now)] : ['<#y>強化連鎖<#n>　尚未啟動'];
    if (next) {
      const ready = equipList.filter(({ item }) => (item?.getEquipStrengthenLevel() ?? 0) >= next.strengthen).length;
      const progress = GameResource.fill('<#o>（{0}/{1}）<#n>', ready, equipList.length);
      lines.push(title('下一級', next) + progress, gains(next));
    } else lines.push('已達到最高等級');
    super.setTooltipData(lines.join('<br>'));
  }
}

const title = (which: string, { level, strengthen }: StrengthenChainTemplate) =>
  GameResource.fill('<#y>{0} +{1}<#n>　全身強化至{2}級', which, level, strengthen);

function gains(chain: StrengthenChainTemplate): string {
  const values = PropertyConstants.pick(chain, PropertyConstants.DEFAULT_PROP_LIST);
  return PropertyConstants.getValueDescList(values, Object.keys(values)).join('　');
}
