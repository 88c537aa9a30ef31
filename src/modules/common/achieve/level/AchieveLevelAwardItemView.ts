import { type Claim, ClaimRow } from '@/component';
import type { AchieveLevelAward } from '@/model/meta/achieve/AchieveLevelAward';
import { GameResource } from '@/utils/GameResource';

/** What an achievement level brings. Raises "RECEIVED_AWARD" with the level. */
export class AchieveLevelAwardItemView extends ClaimRow<AchieveLevelAward> {
  protected override readonly events = { claim: 'RECEIVED_AWARD' };

  constructor() {
    super({ text: 'beside', textWidth: 200 });
  }

  protected describe(award: AchieveLevelAward): Claim {
    const { awards, exp } = award.getTemplate();
    return {
      state: award.received ? 'received' : award.available ? 'due' : 'unreached',
      awards,
      text: GameResource.fill('成就等級<#o>{0}級<#n>', award.level),
      note: GameResource.fill('累計{0}點成就', exp),
    };
  }

  protected override payloadOf({ level }: AchieveLevelAward): number {
    return level;
  }
}
