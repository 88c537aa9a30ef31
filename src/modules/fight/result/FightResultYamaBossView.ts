import { YamaHurtAwardTemplate } from '@/conf/trial/YamaHurtAwardTemplate';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { FightResultDamageView } from './FightResultDamageView';
import { LOWER, UPPER } from './FightResultInfoWinView';

/** The boss under the sacred tree, and the damage that brings the next award. */
export class FightResultYamaBossView extends FightResultDamageView {
  protected override drawDetails(): void {
    this.drawDamage(UPPER);
    const { bossStage, bossMaxHurt } = GameData.yamaTierData;
    const next = YamaHurtAwardTemplate.getNextYamaHurtAwardTemplate(bossStage, Math.max(bossMaxHurt, this.damage));
    const goal = next && GameResource.getLongNumber(next.hurt);
    if (goal) this.drawInfo(LOWER, '達到<#o>{0}<#n>傷害可領取下一檔獎勵', goal);
    else this.drawInfo(LOWER, '您已解鎖全部獎勵');
  }
}
