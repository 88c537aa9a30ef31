import { type PassAwards, type PassLevel, PassLevelRow } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { WarriorUpStarGiftTemplate } from '@/conf/summon/WarriorUpStarGiftTemplate';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

/** What a step of the partner brings, free and for money. Raises "RECEIVE_FREE_AWARD", then "BUY_GIFT", with its gift. */
export class WarriorUpStarGiftItemView extends PassLevelRow<WarriorUpStarGiftTemplate> {
  protected override readonly events = { claim: 'RECEIVE_FREE_AWARD', buy: 'BUY_GIFT', go: 'E_PATH' };

  constructor() {
    super({ goal: true });
  }

  protected describe(gift: WarriorUpStarGiftTemplate): PassLevel {
    const theme = GameData.upData.typeDic[gift.type];
    const { awards, payAwards, shopId, condition } = gift;
    const [free, paid] = [theme.getStarState(gift), theme.getStarState(gift, true)];
    const isReached = free !== 'unreached';
    const state: PassAwards['state'] = isReached ? free : 'waiting';
    const price = GameConfig.getShopItemTemplate(shopId)?.getPayItemTemplate()?.money ?? 0;
    const isDone = free === 'received' && paid === 'received';
    const action = isDone ? null : ({ unreached: 'go', due: 'claim', received: 'buy' } as const)[free];
    return {
      level: condition.value,
      reached: isReached,
      bought: true,
      milestone: gift.isAwaken(),
      free: { awards, state },
      paid: { awards: payAwards, state: paid === 'received' ? paid : 'waiting' },
      goal: {
        text: GameResource.fill(gift.isAwaken() ? '夥伴覺醒至<#o>{0}階<#n>' : '夥伴升至<#o>{0}星<#n>', condition.value),
        action,
        label: action === 'buy' ? `${price}NT$` : undefined,
      },
    };
  }

  protected override alsoFollows({ type }: WarriorUpStarGiftTemplate) {
    return [GameData.upData.typeDic[type]];
  }
}
