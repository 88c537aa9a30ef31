import { Ease, Tween } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { BossHeadView } from './BossHeadView';

const TRAIL_MS = 400;

/** A head whose bar is the boss's life. What a blow has taken stays for a moment in another colour. */
export abstract class BossLifeHeadView extends BossHeadView {
  private life = 1;
  private trail = 1;

  override setData(record: FightRecord): void {
    super.setData(record);
    const { totalHp, hp } = record.defender;
    this.trail = totalHp ? hp / totalHp : 0;
    this.drawHp(totalHp - hp);
  }

  drawHp(damage: number): void {
    const total = this.record?.defender.totalHp ?? 0;
    this.life = total ? 1 - damage / total : 0;
    this.writeOnBar(this.describe(damage, total));
    this.drawLife();
    const ms = SpeedUtil.transformTime(TRAIL_MS);
    Tween.to(this, { trail: this.life }, ms, Ease.sineIn, null, 0, true).update = () => this.drawLife();
  }

  /** What stands on the bar. */
  protected describe(damage: number, _total: number): string {
    return GameResource.fill('本次傷害 {0}', GameResource.getLongNumber(damage));
  }

  private drawLife(): void {
    this.drawBar(['barFill', this.trail], ['barFillRed', this.life]);
  }
}
