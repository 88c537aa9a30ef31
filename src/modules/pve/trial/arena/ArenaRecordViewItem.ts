import { type FightRecordLine, FightRecordRow } from '@/component';
import type { ArenaRecord } from '@/model/meta/trial/ArenaData';

const ATTACKED = 0;
const WON = 1;

const TEXTS = {
  attack: { won: '您擊敗了<#578399>{0}<#n>，排名上升！', lost: '您挑戰<#578399>{0}<#n>失敗，請再接再厲！' },
  defence: { won: '<#578399>{0}<#n>前來挑戰，被您擊敗！', lost: '您被<#578399>{0}<#n>擊敗，排名下滑。' },
};

/** A fight on either ladder. Ranks move only when the attacker wins. */
export class ArenaRecordViewItem extends FightRecordRow<ArenaRecord> {
  protected describe({ type = ATTACKED, result, targetName, changeValue = 0 }: ArenaRecord): FightRecordLine {
    const [isAttack, won] = [type === ATTACKED, result === WON];
    return {
      won,
      text: [TEXTS[isAttack ? 'attack' : 'defence'][won ? 'won' : 'lost'], targetName],
      change: isAttack === won ? { text: String(changeValue), good: won, arrow: true } : null,
    };
  }
}
