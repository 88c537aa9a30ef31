import { GameConfig } from '@/conf/GameConfig';
import type { ResonatePointFloorTemplate, ResonatePointTemplate } from '@/conf/warrior/warrior';
import type { FightTeam } from '@/model/meta/fight/FightTeam';
import { type Fields, Updater } from '@/model/meta/Updater';

/** What a floor brings, in the order in which a list shows it. */
export const [AWARD_DUE, AWARD_AHEAD, AWARD_TAKEN] = [0, 1, 2];

export interface ResonateArenaAward {
  /** The floor. */
  templateId: number;
  received: number;
}

/** The tower of the resonance arena. */
export class ResonateArenaData extends Updater {
  /** The last point that was won. Those before it were won, too. */
  currentPointId = 0;
  resonateArenaAwardList: ResonateArenaAward[] = [];
  /** The two teams that the player keeps for it. */
  fightTeam: FightTeam | null = null;

  /** An award that is due may come without its 0. */
  override setData({ resonateArenaAwardList = [], ...tower }: Fields<ResonateArenaData>): void {
    super.setData(tower);
    this.resonateArenaAwardList = resonateArenaAwardList.map((award) => ({
      ...award,
      received: award.received ?? AWARD_DUE,
    }));
  }

  /** The points of the floor on which the player is. */
  getPointTemplateList(): ResonatePointTemplate[] {
    return GameConfig.getGroup('resonatePoint', 'floorId', this.getCurrentFloor());
  }

  getCurrentFloor(): number {
    return this.getNextPointTemplate().floorId;
  }

  getFloorTemplate(): ResonatePointFloorTemplate {
    return GameConfig.getResonatePointFloorTemplate(this.getCurrentFloor())!;
  }

  /** At the very top it is the last one, won as it is. */
  getNextPointTemplate(): ResonatePointTemplate {
    const points = GameConfig.getSheetList('resonatePoint', 'id');
    return points.find(({ id }) => !this.isPassed(id)) ?? points.at(-1)!;
  }

  isPassed(pointId: number): boolean {
    return pointId <= this.currentPointId;
  }

  get hasPointLeft(): boolean {
    return !this.isPassed(this.getNextPointTemplate().id);
  }

  getPointAwardCountUnreceived(): number {
    return this.resonateArenaAwardList.filter(({ received }) => received === AWARD_DUE).length;
  }
}
