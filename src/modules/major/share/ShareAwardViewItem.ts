import { type Claim, ClaimRow } from '@/component';
import type { ShareAwardTemplate } from '@/conf/favor/favor';
import {
  BY_COUNT,
  BY_LEVEL,
  BY_POWER,
  BY_RECHARGE,
  canReceive,
  playersWith,
  timesReceived,
} from '@/model/meta/favor/shareAwards';
import { GameResource } from '@/utils/GameResource';

const GOALS = {
  [BY_COUNT]: '邀請<#o>{0}<#n>名玩家加入',
  [BY_POWER]: '受邀玩家戰力達到<#o>{0}<#n>',
  [BY_LEVEL]: '受邀玩家等級達到<#o>{0}級<#n>',
  [BY_RECHARGE]: '受邀玩家儲值達到<#o>{0}<#n>',
};

/** An award for what the players who joined have reached. Raises "RECEIVED_AWARD" with its id, or "E_INVITE". */
export class ShareAwardViewItem extends ClaimRow<ShareAwardTemplate> {
  protected override readonly events = { claim: 'RECEIVED_AWARD', go: 'E_INVITE' };

  constructor() {
    super({ note: true });
  }

  protected override payloadOf({ id }: ShareAwardTemplate): number {
    return id;
  }

  protected describe(award: ShareAwardTemplate): Claim {
    const { type, need, playerNum, awards } = award;
    const times = timesReceived(award);
    const isCount = type === BY_COUNT;
    return {
      awards,
      text: GameResource.fill(GOALS[type], GameResource.getLongNumber(need)),
      note: isCount
        ? GameResource.fill('已邀請{0}/{1}名', Math.min(need, playersWith(award)), need)
        : GameResource.fill('已領取{0}/{1}次', times, playerNum),
      state: canReceive(award) ? 'due' : times >= playerNum ? 'received' : 'go',
      ...(times < playerNum && !canReceive(award) && { label: '邀請' }),
    };
  }
}
