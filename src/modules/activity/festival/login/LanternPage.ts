import { swing } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { Sprite, stopwatch } from '@/engine';
import type { LoginTemplate } from '@/model/meta/festival/FestivalLogin';
import type { LoginDayView } from './LoginDayView';

/** Where lanterns hang: the middle of each, the length of its string on the lowest stage, and how much of each further pixel. */
export interface Hanging {
  scale: [lowest: number, tallest: number];
  places: [x: number, length: number, more: number][];
}

export const SEVEN: Hanging = {
  scale: [0.88, 0.88],
  places: [
    [96, 226, 0.12],
    [272, 262, 0.12],
    [448, 232, 0.12],
    [624, 272, 0.12],
    [184, 530, 0.57],
    [360, 556, 0.6],
    [536, 526, 0.57],
  ],
};
export const FIVE: Hanging = {
  scale: [0.92, 1.2],
  places: [
    [128, 226, 0.1],
    [360, 262, 0.1],
    [592, 230, 0.1],
    [244, 500, 0.58],
    [476, 516, 0.62],
  ],
};
export const THREE: Hanging = {
  scale: [1.2, 1.4],
  places: [
    [190, 232, 0.1],
    [530, 284, 0.1],
    [360, 640, 0.35],
  ],
};

const [LOWEST, TALLEST] = [1280, 1580];
const STRING = '#8E1F12';
/** New lanterns may take so long a frame. Where that isn't enough, the rest are hung with the next ones. */
const BUDGET_MS = 24;
/** In degrees. Long strings swing as far as short ones. */
const SWING = 260;

/** Days that hang from the beam side by side. */
export class LanternPage extends Sprite {
  private readonly days: LoginDayView[] = [];
  private readonly strings: Sprite[];
  private templates: readonly LoginTemplate[] = [];

  constructor(
    private readonly Day: new () => LoginDayView,
    private readonly hanging: Hanging,
  ) {
    super();
    this.strings = hanging.places.map(() => this.addChild(new Sprite()));
    this.arrange();
  }

  /** Places without a day stay empty. */
  setData(templates: readonly LoginTemplate[]): void {
    this.templates = templates;
    for (const [i, string] of this.strings.entries()) string.visible = i in this.days && i in templates;
    this.fill();
  }

  /** For the stage as it is now. */
  arrange(): void {
    const { spare } = this;
    for (const [i, [x, lowest, more]] of this.hanging.places.entries()) {
      const string = this.strings[i];
      const length = lowest + more * spare;
      string.pos(x, 0);
      string.graphics.clear();
      string.graphics.drawLine(0, 0, 0, length + 10, STRING, 3);
      swing(string, SWING / length, 3600 + 420 * i);
    }
    for (const [i, day] of this.days.entries()) this.hang(day, i);
  }

  private get spare(): number {
    return ClientConfig.height - LOWEST;
  }

  private fill(first = 0): void {
    const start = stopwatch();
    for (let i = first; i < this.strings.length; i++) {
      if (stopwatch() - start > BUDGET_MS) {
        this.timerOnce(1, this, this.fill, [i]);
        return;
      }
      if (!(i in this.days) && i in this.templates) {
        this.days[i] = this.strings[i].addChild(new this.Day());
        this.hang(this.days[i], i);
      }
      if (i in this.days) this.days[i].dataSource = this.templates[i] ?? null;
      this.strings[i].visible = i in this.templates;
    }
  }

  private hang(day: LoginDayView, i: number): void {
    const { places, scale } = this.hanging;
    const [, lowest, more] = places[i];
    const size = scale[0] + ((scale[1] - scale[0]) * this.spare) / (TALLEST - LOWEST);
    day.scale(size).pos((-day.width * size) / 2, lowest + more * this.spare);
  }
}
