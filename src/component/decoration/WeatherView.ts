import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { chance, drawPicture, type Graphics, Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DataUtil } from '@/utils/DataUtil';

interface Kind {
  count: number;
  /** Pixels a tick, sideways and down. */
  vx: number;
  vy: number;
  /** How far it sways to both sides. */
  sway: number;
  /** How far it reaches: it comes in from so far outside. */
  size: number;
  draw(g: Graphics): void;
}

const picture = (url: string, size: number, height = size) => ({
  size,
  draw: (g: Graphics) => void drawPicture(g, url, 0, 0, size, height),
});

/** The nearest ones are so much larger than they are drawn. */
const LARGEST = 1.2;

/** So many come with each tick until all are there: the scene or page that opens has enough to do. */
const NEW_ONES = 6;

/** By the effect that the sheet names. */
const kinds: Record<string, Kind> = {
  rain: { count: 70, vx: -3, vy: 26, sway: 0, size: 26, draw: (g) => void g.drawLine(0, 0, -3, 26, '#DCE8EC', 1.4) },
  snow: { count: 60, vx: -0.6, vy: 2.4, sway: 14, ...picture('scene/fore/snow.png', 10) },
  petal: { count: 26, vx: -1.6, vy: 2.2, sway: 26, ...picture('ui/customother/petal_eff.png', 26) },
  glow: { count: 22, vx: 0.3, vy: -0.9, sway: 18, ...picture('ui/customother/light_three.png', 24) },
  firefly: { count: 16, vx: 0.25, vy: -0.3, sway: 30, ...picture('scene/fore/firefly.png', 32) },
  down: { count: 18, vx: 1.3, vy: -0.35, sway: 16, ...picture('scene/fore/down.png', 32) },
  mist: { count: 4, vx: 0.55, vy: 0, sway: 0, ...picture('scene/fore/mist.png', 400, 116) },
};

interface Drop {
  sprite: Sprite;
  x: number;
  y: number;
  phase: number;
}

/** What falls from the sky, or rises to it, over a scene or a page. Taps go through it. */
export class WeatherView extends Sprite {
  private kind: Kind | null = null;
  private drops: Drop[] = [];
  private tick = 0;
  private usual = 0;
  private allowed: readonly number[] | null = null;
  private worldWeather = 0;

  /** Without a weather it is that of the server's world. */
  constructor(
    private weather = 0,
    usual = 0,
  ) {
    super();
    this.mouseEnabled = false;
    const cover = () => this.size(Stage.width, Stage.height);
    cover();
    // A scene that is lower than the stage gives it its own size afterwards.
    Facade.addNotify('RESIZE', this, cover);
    this.setWeather(weather, usual);
    this.frameLoop(1, this, this.fall);
  }

  /** Where a place allows only some weathers, another one gives way to its usual one. 0: a clear sky. */
  setWeather(weather = 0, usual = 0, allowed: readonly number[] | null = null): void {
    this.weather = weather;
    this.usual = usual;
    this.allowed = allowed;
    this.worldWeather = GameData.globalInfo.weather;
    const wanted = weather || this.worldWeather || usual;
    const id = !allowed || allowed.includes(wanted) ? wanted : usual;
    const kind = (id && kinds[GameConfig.getWeatherTemplate(id)?.effect ?? '']) || null;
    if (kind !== this.kind) this.fill(kind);
  }

  /** Follows the weather of the world. Scenes ask for it with every frame. */
  check(): void {
    if (this.worldWeather !== GameData.globalInfo.weather) this.setWeather(this.weather, this.usual, this.allowed);
  }

  private fill(kind: Kind | null): void {
    this.kind = kind;
    for (const { sprite } of this.drops) sprite.destroy();
    this.drops = [];
  }

  private add(kind: Kind): void {
    const sprite = this.addChild(new Sprite());
    kind.draw(sprite.graphics);
    sprite.scale(DataUtil.random(50, LARGEST * 100) / 100);
    const phase = chance() * 2 * Math.PI;
    this.drops.push({ sprite, x: chance() * this.width, y: chance() * this.height, phase });
  }

  private fall(): void {
    const { kind } = this;
    if (!kind || !this.isSeen) return;
    this.tick++;
    for (let i = 0; i < NEW_ONES && this.drops.length < kind.count; i++) this.add(kind);
    this.move(kind.vx, kind.vy);
  }

  move(dx: number, dy: number): void {
    const { kind, width, height } = this;
    if (!kind) return;
    const rim = kind.size * LARGEST;
    for (const drop of this.drops) {
      // Larger ones are nearer, and faster.
      const { scaleX: pace } = drop.sprite;
      drop.x = wrap(drop.x + dx * pace + rim, width + rim) - rim;
      drop.y = wrap(drop.y + dy * pace + rim, height + rim) - rim;
      drop.sprite.pos(drop.x + Math.sin(this.tick / 20 + drop.phase) * kind.sway, drop.y);
    }
  }
}

const wrap = (at: number, room: number) => ((at % room) + room) % room;
