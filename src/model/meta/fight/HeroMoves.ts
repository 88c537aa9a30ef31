import { FormationPosTemplate } from '@/conf/fight/FormationPosTemplate';

const { FORMATION_POS_NONE } = FormationPosTemplate;

interface HeroMove {
  templateId: number;
  /** The cell to which he was sent, or none: he leaves the field. */
  pos: number;
  /** Which of the player's teams, from 0. */
  team: number;
}

/** Who is on his way in a line-up. That counts until the server has answered. */
export class HeroMoves {
  private readonly last: Map<number, HeroMove>;

  /** In the order in which they were sent: the last one about a hero holds. */
  constructor(moves: readonly HeroMove[]) {
    this.last = new Map(moves.map((move) => [move.templateId, move]));
  }

  has(templateId: number): boolean {
    return this.last.has(templateId);
  }

  /** He stands there, and isn't about to leave the field. */
  stays(warrior: { templateId: number } | null): boolean {
    return !!warrior && this.last.get(warrior.templateId)?.pos !== FORMATION_POS_NONE;
  }

  /** Those who are about to take a cell of the team. */
  to(team: number): HeroMove[] {
    return [...this.last.values()].filter((move) => move.team === team && move.pos !== FORMATION_POS_NONE);
  }
}
