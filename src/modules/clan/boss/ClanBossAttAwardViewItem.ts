import { type Claim, ClaimRow } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

export function stateOf(id: number): 'due' | 'received' | 'unreached' {
  const { clanBossTotalAttHp, clanBossTotalAttAwards } = GameData.profile.commonData;
  const { totalAtt = 0 } = GameConfig.getClanTotalAttAwardTemplate(id) ?? {};
  if (clanBossTotalAttHp < totalAtt) return 'unreached';
  return clanBossTotalAttAwards.includes(id) ? 'received' : 'due';
}

/** An award for so much damage, by its id. */
export class ClanBossAttAwardViewItem extends ClaimRow<number> {
  constructor() {
    super({ text: 'beside' });
  }

  protected describe(id: number): Claim {
    const { totalAtt = 0, awards = [] } = GameConfig.getClanTotalAttAwardTemplate(id) ?? {};
    const state = stateOf(id);
    const need = GameResource.getLongNumber(totalAtt, GameResource.TEN_THOUSAND);
    return { state, awards, text: '傷害累計', note: need, label: state === 'unreached' ? '未完成' : undefined };
  }

  protected override alsoFollows() {
    return [GameData.profile.commonData];
  }
}
