import type { Goods } from '@/core/ui';
import { Updater } from '@/model/meta/Updater';

/** An award for coming so far, once for each player. */
export abstract class GoalAward extends Updater {
  id = 0;
  awards: Goods[] = [];
  available = false;
  received = false;

  abstract get goal(): number;

  /** Brings it up to how far it has come, and to the ids of what the player has taken. */
  judge(reached: number, receiveds: readonly number[]): void {
    this.received = receiveds.includes(this.id);
    this.available = !this.received && reached >= this.goal;
    this.update();
  }
}

/** For beasts that the player has beaten. */
export class FloorAward extends GoalAward {
  floor = 0;

  get goal(): number {
    return this.floor;
  }
}

/** For beasts that all players have beaten together. */
export class TotalFloorAward extends GoalAward {
  totalFloor = 0;

  get goal(): number {
    return this.totalFloor;
  }
}

/** For what the player has given himself. */
export class ScoreAward extends GoalAward {
  score = 0;

  get goal(): number {
    return this.score;
  }
}

/** For the metres that the server has come to. */
export class HeightAward extends GoalAward {
  height = 0;

  get goal(): number {
    return this.height;
  }
}

/** For draws that the player has made. */
export class DrawsAward extends GoalAward {
  count = 0;

  get goal(): number {
    return this.count;
  }
}
