import { swing } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { Sprite } from '@/engine';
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
/** In degrees. Long strings swing as far as short ones. */
const SWING = 260;

/** Days that hang from the beam side by side. */
export class LanternPage extends Sprite {
  private readonly days: LoginDayView[];
  private readonly strings: Sprite[];

  constructor(
    Day: new () => LoginDayView,
    private readonly hanging: Hanging,
  ) {
    super();
    this.days = hanging.places.map(() => new Day());
    this.strings = this.days.map((day) => {
      const string = this.addChild(new Sprite());
      string.addChild(day);
      return string;
    });
    this.arrange();
  }

  /** Places without a day stay empty. */
  setData(templates: readonly LoginTemplate[]): void {
    for (const [i, day] of this.days.entries()) {
      day.dataSource = templates[i] ?? null;
      this.strings[i].visible = i in templates;
    }
  }

  /** For the stage as it is now. */
  arrange(): void {
    const { places, scale } = this.hanging;
    const spare = ClientConfig.height - LOWEST;
    const size = scale[0] + ((scale[1] - scale[0]) * spare) / (TALLEST - LOWEST);
    for (const [i, [x, lowest, more]] of places.entries()) {
      const [string, day] = [this.strings[i], this.days[i]];
      const length = lowest + more * spare;
      string.pos(x, 0);
      string.graphics.clear();
      string.graphics.drawLine(0, 0, 0, length + 10, STRING, 3);
      day.scale(size).pos((-day.width * size) / 2, length);
      swing(string, SWING / length, 3600 + 420 * i);
    }
  }
}
