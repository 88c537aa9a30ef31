import { turnForever, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { chance, Ease, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type layout from './MatchView.layout';

/** Whole seconds. */
const [SHORTEST, LONGEST] = [2, 4];
const [TURN_MS, PULSE_MS, FAINT] = [9000, 700, 0.7];

export interface MatchView extends Named<typeof layout> {}

/** Counts the seconds of the search, and then raises "MATCH_OVER". */
export class MatchView extends AbstractPopup {
  override closeAnyWhere = false;
  private time = 0;
  private readonly maxTime = SHORTEST + Math.floor(chance() * (LONGEST - SHORTEST + 1));

  override createChildren(): void {
    super.createChildren();
    turnForever(this.disc, TURN_MS);
    this.timerLoop(1000, this, this.tick);
    this.tick();
    this.pulse();
  }

  /** It ends by itself. */
  override onEscape(): boolean {
    return true;
  }

  private tick(): void {
    this.time++;
    const look = { font: 'title', size: 96, align: 'center', on: 'picture', color: onDark.number } as const;
    writeIn(this.timeBox, String(Math.min(this.time, this.maxTime)), look);
    if (this.time > this.maxTime) this.event('MATCH_OVER');
  }

  private pulse(): void {
    const { disc } = this;
    const alpha = disc.alpha === 1 ? FAINT : 1;
    Tween.to(disc, { alpha }, SpeedUtil.transformTime(PULSE_MS), Ease.sineInOut, () => this.pulse());
  }
}
