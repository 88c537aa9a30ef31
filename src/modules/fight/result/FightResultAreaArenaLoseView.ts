import { ClientConfig } from '@/conf/ClientConfig';
import { drawPicture, List } from '@/engine';
import type { FightTeam } from '@/model/meta/fight/FightTeam';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { AreaArenaWarriorView } from './AreaArenaWarriorView';
import { FightResultLoseView } from './FightResultLoseView';

const HEIGHT = 1200;
const OFFSET = -100;
const LEAST_PER_WAVE = 5;
const CELL = 40;
const TEAM = { width: 280, height: 168, y: 668, spaceX: 6 };
/** From one wave to the next. */
const LINE = 56;
/** Distances of the two teams from the middle. */
const LEFT = -336;
const RIGHT = 0;
const VS = { x: 308, y: 724, size: 48 };
const OUTCOME = 650;
const STAR_SIZE = 48;
/** So far the title may reach beyond a short stage. */
const OVERHANG = 20;

/** Both teams, wave by wave, and who has won which. */
export class FightResultAreaArenaLoseView extends FightResultLoseView {
  protected override draw(): void {
    super.draw();
    const { contentView, mainView, record } = this;
    mainView.height = HEIGHT;
    this.loseTip.visible = false;
    this.addTeam(LEFT, this.getWarriorList(record.defenderTeam, false));
    this.addTeam(RIGHT, this.getWarriorList(record.attackerTeam, true));

    const { graphics } = contentView;
    (record.waveResult ?? []).forEach((isWon, i) => {
      drawPicture(
        graphics,
        isWon ? 'ui/custom/star.png' : 'ui/custom/star_gray.png',
        274 + 62 * i,
        562,
        STAR_SIZE,
        STAR_SIZE,
      );
      drawPicture(graphics, isWon ? 'ui/custom/win.png' : 'ui/custom/lose.png', OUTCOME, TEAM.y + 4 + LINE * i);
    });
    drawPicture(graphics, 'ui/areaarena/vs.png', VS.x, VS.y, VS.size, VS.size);
  }

  override layout(): void {
    this.mainView.centerY = Math.max(OFFSET, (HEIGHT - ClientConfig.height) / 2 - OVERHANG);
    super.layout();
  }

  /** So many places the lines have: all show everybody. */
  private get perWave(): number {
    const { attackerTeam, defenderTeam } = this.record;
    const teams = [attackerTeam, defenderTeam].flatMap((team) => team?.formationList ?? []);
    return Math.max(LEAST_PER_WAVE, ...teams.map(({ warriorList }) => warriorList.length));
  }

  /** A line for each wave. Those who have lost theirs are marked. */
  getWarriorList(team: FightTeam | null, isAttack: boolean): (FightWarrior | null)[] {
    const list: (FightWarrior | null)[] = [];
    const { perWave } = this;
    (this.record.waveResult ?? []).forEach((isWon, i) => {
      const warriors = team?.formationList[i]?.warriorList ?? [];
      if (isWon !== isAttack) for (const warrior of warriors) warrior.addFlag(Warrior.FLAG_BANNED);
      list.push(...warriors);
      while (list.length < perWave * (i + 1)) list.push(null);
    });
    return list;
  }

  private addTeam(x: number, warriors: (FightWarrior | null)[]): void {
    const { width, height, y, spaceX } = TEAM;
    const list = this.mainView.addChild(new List());
    list.itemRender = AreaArenaWarriorView;
    const { perWave: repeatX } = this;
    const fullWidth = repeatX * (CELL + spaceX) - spaceX;
    // More heads are smaller, and the lines stay beside their outcomes.
    const scale = width / fullWidth;
    const lines = { height: height / scale, spaceY: LINE / scale - CELL };
    Object.assign(list, { width: fullWidth, spaceX, repeatX, ...lines });
    list.scale(scale).pos(this.mainView.width / 2 + x, y);
    list.array = warriors;
  }
}
