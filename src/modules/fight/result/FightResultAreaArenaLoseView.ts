import { ClientConfig } from '@/conf/ClientConfig';
import { drawPicture } from '@/engine';
import type { FightTeam } from '@/model/meta/fight/FightTeam';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { AreaArenaWarriorView } from './AreaArenaWarriorView';
import { FightResultLoseView } from './FightResultLoseView';

/** The title may reach so far beyond the stage, and the seconds until it closes stand below the last button. */
const [OVERHANG, FOOT] = [20, 50];
/** Nearer to the button than those of other defeats. */
const WAYS = { title: 276, list: 142 };
const LEAST_PER_WAVE = 5;
/** Where the heads stand, down to the title of what comes below. */
const FIELD = { x: 20, y: 664, width: 680, foot: 12 };
const [WAVE_GAP, GAP] = [10, 4];
const LARGEST = 100;
const OUTCOME = { room: 48, size: 40 };
const STAR = { x: 274, y: 562, size: 48, step: 62 };

/** Both teams, wave by wave, and who has won which. */
export class FightResultAreaArenaLoseView extends FightResultLoseView {
  /** For each wave the heads of the defenders, then those of the attackers. */
  private waves: AreaArenaWarriorView[][][] = [];

  protected override draw(): void {
    super.draw();
    const { record, strongerImg, strongerList } = this;
    const { attackerTeam, defenderTeam } = record;
    this.loseTip.visible = false;
    strongerImg.bottom = WAYS.title;
    strongerList.bottom = WAYS.list;
    this.waves = record.course.waveResult.map((isWon, i) => [
      this.addHeads(defenderTeam, i, isWon),
      this.addHeads(attackerTeam, i, !isWon),
    ]);
  }

  override layout(): void {
    const { mainView } = this;
    mainView.height = ClientConfig.height - FOOT;
    mainView.centerY = -OVERHANG - FOOT / 2;
    super.layout();
    this.placeWaves();
  }

  /** So many places the lines have: all show everybody. */
  private get perWave(): number {
    const { attackerTeam, defenderTeam } = this.record;
    const teams = [attackerTeam, defenderTeam].flatMap((team) => team?.formationList ?? []);
    return Math.max(LEAST_PER_WAVE, ...teams.map(({ warriorList }) => warriorList.length));
  }

  private addHeads(team: FightTeam | null, wave: number, isBeaten: boolean): AreaArenaWarriorView[] {
    const warriors = team?.formationList[wave]?.warriorList ?? [];
    if (isBeaten) for (const warrior of warriors) warrior.addFlag(Warrior.FLAG_BANNED);
    return Array.from({ length: this.perWave }, (_, i) =>
      this.mainView.addChild(new AreaArenaWarriorView()).setData(warriors[i] ?? null),
    );
  }

  /** The teams of a wave stand side by side, or one below the other where that makes them larger. */
  private placeWaves(): void {
    const { waves, perWave, strongerImg, contentView } = this;
    const height = strongerImg.y - FIELD.foot - FIELD.y - WAVE_GAP * (waves.length - 1);
    const sizeOf = (teamsInLine: number) =>
      Math.min(
        LARGEST,
        (FIELD.width - OUTCOME.room) / (teamsInLine * perWave),
        (height * teamsInLine) / (2 * waves.length),
      );
    const teamsInLine = sizeOf(2) < sizeOf(1) ? 1 : 2;
    const size = sizeOf(teamsInLine);
    const waveHeight = (2 * size) / teamsInLine;
    const teamWidth = perWave * size;
    const left = FIELD.x + (FIELD.width - OUTCOME.room - teamsInLine * teamWidth) / 2;
    const top = FIELD.y + (height - waves.length * waveHeight) / 2;

    const { graphics } = contentView;
    graphics.clear();
    waves.forEach((teams, wave) => {
      const y = top + wave * (waveHeight + WAVE_GAP);
      teams.forEach((heads, side) => {
        const [x, down] = teamsInLine === 2 ? [side * (teamWidth + OUTCOME.room), 0] : [0, side * size];
        for (const [i, head] of heads.entries()) head.fit(size - GAP).pos(left + x + i * size, y + down);
      });
      const isWon = this.record.course.waveResult[wave];
      const place = [
        left + teamWidth + (OUTCOME.room - GAP - OUTCOME.size) / 2,
        y + (waveHeight - GAP - OUTCOME.size) / 2,
      ];
      const outcome = isWon ? 'ui/custom/win.png' : 'ui/custom/lose.png';
      drawPicture(graphics, outcome, place[0], place[1], OUTCOME.size, OUTCOME.size);
      const star = isWon ? 'ui/custom/star_38.png' : 'ui/custom/star_gray_38.png';
      drawPicture(graphics, star, STAR.x + STAR.step * wave, STAR.y, STAR.size, STAR.size);
    });
  }
}
