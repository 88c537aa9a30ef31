/*
 * Sets the receiveCount of the sheet, which is the limit, against the object's own receiveCount,
 * which is what has been used.
 */
import type { MovieGiftTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** A pack for watching a video. */
export class MovieGift extends Updater {
  /** How often it was taken today. */
  receiveCount = 0;
  /** ms */
  receivedTime = 0;

  readonly #templateId: number;

  constructor(templateId: number) {
    super();
    this.#templateId = templateId;
  }

  get templateId(): number {
    return this.#templateId;
  }

  getTemplate(): MovieGiftTemplate {
    return GameConfig.getMovieGiftTemplate(this.#templateId)!;
  }

  get left(): number {
    // With a limit of 5 and 3 taken, 2 are left; a count above the limit gives 0.
    return Math.max(0, this.getTemplate().receiveCount - this.receiveCount);
  }

  get buyable(): boolean {
    return this.left > 0;
  }
}
