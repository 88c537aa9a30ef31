import { TextureUtil } from '@/component/layout/TextureUtil';
import { Sprite } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameResource } from '@/utils/GameResource';
import { drawCentred } from './drawCentred';

const WAVE = { y: -74, step: 34 };

/** The round around its own point; above it, in a fight of several waves, who has won each. */
export class FightRoundView extends Sprite {
  draw({ course, maxRound, attackerTeam, defenderTeam }: FightRecord): void {
    const { graphics } = this;
    graphics.clear();
    drawCentred(graphics, 'ui/fight/before/round_bg.png');
    const digits = ['ui/fight/before/round_num.png', GameResource.NUM_LINKAGE] as const;
    const text = `${Math.min(course.round, maxRound)}/${maxRound}`;
    TextureUtil.drawNumWithTexture(graphics, ...digits, text, 0, 1, -4, 'center', 'middle');

    // Without a team of his own the attacker meets all of the other one's formations.
    const others = defenderTeam?.formationList.length ?? 0;
    const waves = Math.min(attackerTeam?.formationList.length ?? others, others);
    for (let i = 0; waves > 1 && i < waves; i++) {
      const won = course.waveResult[i];
      const state = won === undefined ? 'open' : won ? 'won' : 'lost';
      drawCentred(graphics, `ui/fight/before/wave_${state}.png`, (i - (waves - 1) / 2) * WAVE.step, WAVE.y);
    }
  }
}
