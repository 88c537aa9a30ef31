/*
 * Adds a new batch of sparks at randomly picked points as soon as the data is set, with each timer
 * round and on display. A round is skipped while there is no context or the view isn't seen.
 */
import { Sprite } from '@/engine';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { DataUtil } from '@/utils/DataUtil';
import { Spark } from './Spark';
import type { StarRandomContext } from './StarRandomContext';

const FALL = 60;

/** Lights that twinkle at random among given points, over and over. */
export class StarRandomLightView extends Sprite {
  private context: StarRandomContext | null = null;

  setData(context: StarRandomContext): void {
    this.context = context;
    this.timerLoop(context.interval, this, this.twinkle);
    this.on('display', this, this.twinkle);
    this.twinkle();
  }

  private twinkle(): void {
    const { context } = this;
    if (!context || !this.isSeen) return;
    const { pictures, points, kind, count, interval, twinkleMs, scale, rising } = context;
    for (const { x, y } of ArrayUtil.random([...points]).slice(0, count)) {
      const spark = this.addChild(new Spark(pictures[DataUtil.random(0, pictures.length - 1)]));
      spark.pos(x, y).scale(scale || DataUtil.random(4, 10) / 10);
      const drift = kind === 2 ? (rising ? -FALL : FALL) : 0;
      // With an interval of 1300 the sparks of a round start up to 650 ms apart, so they don't
      // twinkle in step.
      spark.play(twinkleMs, drift, DataUtil.random(0, interval / 2));
    }
  }
}
