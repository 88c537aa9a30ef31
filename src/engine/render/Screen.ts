import { changes } from '../display/changes';
import { Stage } from '../stage/Stage';
import { TextureSource } from '../texture/Texture';
import { clock } from '../time/Clock';
import { Batch } from './Batch';
import { Card } from './Card';
import { Painter } from './Painter';

/** Finer than this the eye sees no difference, but the phone gets warm. */
const MAX_RESOLUTION = 2;

/** So long the last picture may stay while a ground goes to the card. */
const GROUND_MS = 1000;

/** What the last picture took, for the bench. */
export interface DrawStats {
  pictures: number;
  quads: number;
  draws: number;
  passes: number;
  uploads: number;
}

/** The canvas on which the stage shows. */
export class Screen {
  readonly canvas = document.createElement('canvas');
  readonly stats: DrawStats = { pictures: 0, quads: 0, draws: 0, passes: 0, uploads: 0 };
  private readonly card = new Card();
  private batch!: Batch;
  private painter!: Painter;
  private drawn = -1;
  private turn = 0;
  /** Since when a ground has been missing. */
  private bareSince: number | null = null;
  /** A canvas of a new size has lost its picture. */
  private isEmpty = false;

  /** Fails when the browser has no WebGL. */
  async open(): Promise<void> {
    await this.card.open(this.canvas);
    this.batch = new Batch(this.card.maxSources, this.card.pictures.prepare);
    this.painter = new Painter(this.batch, this.card.pageSource);
    this.canvas.addEventListener('webglcontextrestored', () => {
      this.card.pictures.recover();
      changes.count++;
    });
  }

  /** Puts the stage into the middle of its room in the page. */
  fit(width: number, height: number): void {
    const { left, top } = Stage.fit(width, height);
    const { canvas } = this;
    Stage.resolution = Math.min(MAX_RESOLUTION, Stage.scale * (globalThis.devicePixelRatio || 1));
    this.card.resize(Math.round(Stage.width * Stage.resolution), Math.round(Stage.height * Stage.resolution));
    this.isEmpty = this.stats.pictures > 0;
    canvas.style.left = `${left}px`;
    canvas.style.top = `${top}px`;
    canvas.style.width = `${Stage.width * Stage.scale}px`;
    canvas.style.height = `${Stage.height * Stage.scale}px`;
    changes.count++;
  }

  /** Draws the stage, unless it still looks as it did. */
  draw(): void {
    this.turn++;
    if (Stage.frameRate <= 30 && this.turn % 2) return;
    if (this.drawn !== changes.count || this.card.pictures.waits) this.redraw(true);
  }

  /** Draws the stage in any case. `mayWait`: not before all grounds are there, since below them the canvas is black. */
  redraw(mayWait = false): void {
    const { card, batch, stats } = this;
    if (card.isLost) return;
    this.drawn = changes.count;
    card.beginFrame();
    TextureSource.stageDrawnAt = clock.now;
    this.painter.paint(Stage.root, this.canvas.width, this.canvas.height, Stage.resolution);
    this.bareSince = this.painter.lacksGround ? (this.bareSince ?? clock.now) : null;
    const isBare = this.bareSince !== null && clock.now - this.bareSince < GROUND_MS;
    const waits = mayWait && isBare && !this.isEmpty;
    card.draw(batch, !waits);
    this.isEmpty = false;
    if (waits) this.drawn = -1;
    stats.pictures++;
    stats.quads = batch.count;
    stats.draws = batch.drawCount;
    stats.passes = batch.passes.length;
    stats.uploads = card.pictures.uploads;
  }
}
