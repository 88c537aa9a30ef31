import { clock } from '@/engine';
import { AnnounceBand } from './AnnounceBand';

/** Announces a harder level. */
export class FloorBossEffect extends AnnounceBand {
  private time = 0;

  constructor(duration: number) {
    super('ui/removefloor/harder.png', duration);
  }

  /** Leaves when it is over. */
  start(): void {
    this.time = 0;
    clock.eachFrame(this, this, this.onFrame);
  }

  private readonly onFrame = (ms: number) => {
    this.time += ms;
    if (this.time < this.duration) this.update(this.time);
    else this.destroy();
  };
}
