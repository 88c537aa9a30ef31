import { WarriorUpBossAwardTemplate } from '@/conf/summon/WarriorUpBossAwardTemplate';
import { WarriorUpBossTemplate } from '@/conf/summon/WarriorUpBossTemplate';
import { FightResultDamageView } from './FightResultDamageView';
import { LOWER, UPPER } from './FightResultInfoWinView';

/** The boss of the limited hero event, and the damage that brings its next award. */
export class FightResultWarriorUpView extends FightResultDamageView {
  protected override drawDetails(): void {
    this.drawDamage(UPPER);
    const boss = WarriorUpBossTemplate.getWarriorUpBossByPoint(this.record.defender.playerId);
    if (!boss) return;
    const next = WarriorUpBossAwardTemplate.getNextAwardTemplate(boss.type, this.damage);
    if (next && next.hurt > this.damage) this.drawInfo(LOWER, '達到<#o>{0}<#n>傷害可領取下一檔獎勵', next.hurt);
    else this.drawInfo(LOWER, '您已解鎖全部獎勵');
  }
}
