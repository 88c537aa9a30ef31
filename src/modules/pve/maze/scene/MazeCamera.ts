import { MazePart } from './MazePart';

interface Sight {
  /** What is said there. */
  words?: number;
  /** What happens there after the words. It has to call `end`. */
  act?: (end: () => void) => void;
  /** The camera is there at once. */
  jumps?: boolean;
}

interface Place {
  x: number;
  y: number;
}

/**
 * Leads the camera to what the player should see: to one place after the other, and back to the hero. Until then he waits,
 * and nobody attacks him.
 */
export class MazeCamera extends MazePart {
  private readonly waiting: (() => void)[] = [];
  private isAway = false;

  show(place: Place, sight: Sight): void {
    this.waiting.push(() => this.visit(place, sight));
    if (this.isAway) return;
    this.leave(true);
    this.goOn();
  }

  private visit({ x, y }: Place, { words = 0, act = (end) => end(), jumps = false }: Sight): void {
    const { level } = this.view;
    const end = () => this.goOn();
    const arrive = () => this.say(this.isCovered ? 0 : words, () => this.isGone || act(end), true);
    if (this.isCovered) arrive();
    else if (jumps) {
      level.moveToCenter(x, y);
      arrive();
    } else level.easeToCenter(x, y, arrive, true);
  }

  private goOn(): void {
    const { hero, isGone, view } = this;
    const next = this.waiting.shift();
    if (isGone || !hero) return;
    if (next) next();
    else if (this.isCovered) {
      this.leave(false);
      view.level.checkCenter();
    } else view.level.easeToCenter(hero.x, hero.y, () => (this.waiting.length ? this.goOn() : this.leave(false)));
  }

  private leave(isAway: boolean): void {
    this.isAway = this.view.level.lockCenter = isAway;
    if (this.hero) this.hero.lockFight = isAway;
    if (isAway) this.hold();
    else this.free();
  }

  /** A fight that was under way has come: the camera goes to its field, and back to the hero after it. */
  private get isCovered(): boolean {
    return this.screen.fights.isCovered;
  }
}
