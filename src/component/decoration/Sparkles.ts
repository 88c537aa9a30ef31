import { chance, Ease, Image, Sprite, Tween } from '@/engine';
import { DataUtil } from '@/utils/DataUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { LightSpotItem } from './LightSpotItem';

type Spot = readonly [x: number, y: number];
type Range = readonly [least: number, most: number];

/** So many points, spread over a rectangle. The same seed gives the same ones. */
export interface SparkleArea {
  x?: number;
  y?: number;
  width: number;
  height: number;
  number: number;
  seed?: number;
}

export type SparklePoints = readonly Spot[] | SparkleArea;

export interface SparkleSet {
  points: SparklePoints;
  /** Each point keeps one of them, drawn by chance. */
  pictures: readonly string[];
  /** How many points are drawn in each period. One that is lit is left alone. */
  count: number;
  period: number;
  /** How long a light takes to come, and again to go. Out of a range it is drawn for each period. */
  wink: number | Range;
  /** The scale that it reaches. Out of a range it is drawn for each wink, and the light fades, too. */
  peak: number | Range;
}

/** Where spots of light drop: one in each period, never twice at the same point. */
export interface SparkleSpots {
  points: SparklePoints;
  picture?: string;
  period?: number;
}

/** A point has its picture from the first time that it is lit. */
interface Light {
  readonly point: Spot;
  image: Image | null;
}

const STARS = ['ui/customother/light_one.png', 'ui/customother/light_two.png'];
const LIGHT = 'ui/customother/light_three.png';
/** The lights of a period don't all come up together. */
const LATEST_MS = 999;
const SPOT_PERIOD = 3000;
const SPOT_SPREAD = { x: 20, y: 10 };
/** Steps across and down that fill an area evenly, without a pattern that the eye finds. */
const SCATTER = { x: 0.7548776662, y: 0.569840291 };

/** A layer of stars and lights that wink at their points, for as long as it is seen. It takes no taps. */
export class Sparkles extends Sprite {
  /** Small stars that pop up, as around the title of a shop. */
  static readonly SHOP = { pictures: STARS, count: 6, period: 1000, wink: 600, peak: 0.5 } as const;
  /** Fewer and larger stars that fade in and out, as on a festival's title. */
  static readonly LIGHTEN = { pictures: STARS, count: 2, period: 1200, wink: [800, 1000], peak: [0.6, 1] } as const;
  /** The smaller light, for a second set among the stars. */
  static readonly LIGHTS = [LIGHT] as const;

  private readonly rounds: [period: number, play: () => void][] = [];
  private lastSpot = 0;

  static shop(stars: SparklePoints, spots?: SparklePoints): Sparkles {
    return new Sparkles([{ ...Sparkles.SHOP, points: stars }], spots && { points: spots });
  }

  /** `count` stars and as many lights in each period. */
  static lighten(stars: SparklePoints, lights: SparklePoints = [], count: number = Sparkles.LIGHTEN.count): Sparkles {
    return new Sparkles([
      { ...Sparkles.LIGHTEN, count, points: stars },
      { ...Sparkles.LIGHTEN, count, points: lights, pictures: Sparkles.LIGHTS },
    ]);
  }

  constructor(sets: readonly SparkleSet[], spots?: SparkleSpots) {
    super();
    this.mouseEnabled = false;
    for (const set of sets) {
      const lights = spread(set.points).map((point): Light => ({ point, image: null }));
      if (lights.length) this.rounds.push([set.period, () => this.randomLight(set, lights)]);
    }
    const points = spread(spots?.points ?? []);
    if (points.length) this.rounds.push([spots?.period ?? SPOT_PERIOD, () => this.drawLight(points, spots?.picture)]);
    this.on('display', this, this.start);
  }

  private start(): void {
    this.clearTimer(this, this.playIfSeen);
    for (const [period, play] of this.rounds) {
      this.timerLoop(period, this, this.playIfSeen, [play], false);
      this.playIfSeen(play);
    }
  }

  private playIfSeen(play: () => void): void {
    if (this.isSeen) play();
  }

  private soon(play: () => void): void {
    this.timerOnce(DataUtil.random(0, LATEST_MS), this, this.playIfSeen, [play], false);
  }

  private addImage(picture: string, [x, y]: Spot): Image {
    const image = this.addChild(new Image(picture));
    image.anchorX = image.anchorY = 0.5;
    image.visible = false;
    return image.pos(x, y).scale(0);
  }

  private randomLight({ pictures, count, wink, peak }: SparkleSet, lights: Light[]): void {
    const ms = typeof wink === 'number' ? wink : DataUtil.random(...wink);
    const play = () => {
      const light = anyOf(lights);
      light.image ??= this.addImage(anyOf(pictures), light.point);
      tweenLight(light.image, ms, peak);
    };
    for (let i = 0; i < count; i++) this.soon(play);
  }

  private drawLight(points: readonly Spot[], picture = LIGHT): void {
    // Stepping on from the last point never draws it again, unless it is the only one.
    this.lastSpot = (this.lastSpot + DataUtil.random(1, Math.max(1, points.length - 1))) % points.length;
    const [x, y] = points[this.lastSpot];
    this.soon(() => {
      const spot = LightSpotItem.newInstance().setData(picture);
      this.addChild(spot.pos(x + chance() * SPOT_SPREAD.x, y + chance() * SPOT_SPREAD.y));
    });
  }
}

function tweenLight(image: Image, wink: number, peak: SparkleSet['peak']): void {
  if (image.visible) return;
  const ms = SpeedUtil.transformTime(wink);
  const isFixed = typeof peak === 'number';
  const scale = isFixed ? peak : DataUtil.random(Math.round(peak[0] * 10), Math.round(peak[1] * 10)) / 10;
  const rest = { scaleX: 0, scaleY: 0, alpha: isFixed ? 1 : 0 };
  Object.assign(image, rest, { visible: true });
  Tween.to(image, { scaleX: scale, scaleY: scale, alpha: 1 }, ms, Ease.sineOut, () =>
    Tween.to(image, rest, ms, Ease.sineIn, () => {
      image.visible = false;
    }),
  );
}

function spread(points: SparklePoints): readonly Spot[] {
  if (!('number' in points)) return points;
  const { x = 0, y = 0, width, height, number, seed = 0 } = points;
  return Array.from({ length: number }, (_, i) => {
    const step = seed * number + i + 1;
    return [x + ((step * SCATTER.x) % 1) * width, y + ((step * SCATTER.y) % 1) * height];
  });
}

const anyOf = <T>(list: readonly T[]): T => list[DataUtil.random(0, list.length - 1)];
