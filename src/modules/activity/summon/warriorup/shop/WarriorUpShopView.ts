import { AssetsUtil } from '@/media/AssetsUtil';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { WarriorUpTabsView } from '../WarriorUpTabsView';

export const [EXCHANGE, GIFTS] = [5, 6];

/** What the tokens of a theme are exchanged for, and its packs. */
export class WarriorUpShopView extends WarriorUpTabsView {
  /** `openIndex`: 0 the exchange, 1 the packs. */
  constructor(upType: WarriorUpType, openIndex = 0) {
    const picture = (name: string) => AssetsUtil.getUIBgUrl(`warriorup${upType.templateId}/warrior_up_${name}_bg.jpg`);
    const common = { across: true, currency: upType.getTemplate().exchangeConsume };
    super(
      upType,
      [
        { ...common, data: EXCHANGE, label: '兌換', title: '限時兌換', mark: '兌', picture: picture('exchange') },
        { ...common, data: GIFTS, label: '禮包', title: '限時禮包', mark: '禮', picture: picture('gift') },
      ],
      openIndex,
    );
  }

  protected countOf(tab: number): number {
    return this.upType.shopTabDic[tab === EXCHANGE ? 1 : 2] ?? 0;
  }
}
