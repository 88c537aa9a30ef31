import { TextureCmd } from '../display/DrawCmd';
import { Sprite } from '../display/Sprite';
import { reportFault } from '../event/fault';
import { type Callback, Handler, isDropped, runCallback } from '../event/Handler';
import { loader } from '../loader/Loader';
import type { Atlas } from '../loader/Reading';

const WHITE = 0xffffff;

const MAX_SPARE = 200;
const spare: Clip[] = [];

/** The frames "0", "1", "2" … of an atlas as drawings, made once for all clips that show them. */
const drawings = new WeakMap<Atlas, TextureCmd[]>();

function drawingsOf(atlas: Atlas): TextureCmd[] {
  let list = drawings.get(atlas);
  if (!list) {
    list = [];
    for (let texture = atlas.frames.get('0'); texture; texture = atlas.frames.get(`${list.length}`)) {
      const { sourceWidth: width, sourceHeight: height } = texture;
      const { x, y } = atlas.origin ?? { x: width / 2, y: height / 2 };
      list.push(new TextureCmd(texture, -x, -y, width, height, undefined, WHITE, 1, 0));
    }
    drawings.set(atlas, list);
  }
  return list;
}

/**
 * Plays the pictures of an atlas one after the other. It stands at its own origin (the middle, unless the atlas says
 * another point), moves on only by `update`, and keeps time whether or not its pictures have been loaded.
 */
export class Clip extends Sprite {
  /** Ticks between the end of a loop and its next start. */
  loopDelay = 0;
  /** Gets the index of each frame, in order; none is left out. */
  onFrame: Callback = null;
  /** Called when a clip that doesn't loop has played out. */
  onEnd: Callback = null;

  private url = '';
  private total = 0;
  private speed = 1;
  private loop = false;
  private playing = false;
  private tick = 0;
  private told = -1;
  private frames: TextureCmd[] = [];
  private drawn: TextureCmd | null = null;
  private isSpare = false;

  /** Takes a used one where there is one. `recover` brings it back. */
  static create(): Clip {
    const clip = spare.pop() ?? new Clip();
    clip.isSpare = false;
    return clip;
  }

  /** Starts from the first frame. `total`: frames, 0 for all that the atlas has. `speed`: ticks that a frame lasts. */
  play(atlasUrl: string, total = 0, speed = 1, loop = false): this {
    this.url = atlasUrl;
    this.total = total;
    this.speed = speed > 0 ? speed : 1;
    this.loop = loop;
    this.playing = true;
    this.tick = 0;
    this.told = -1;
    this.hold([]);
    const atlas = loader.getRes(atlasUrl);
    if (atlas) this.setAtlas(atlasUrl, atlas);
    else loader.load(atlasUrl, Handler.create(this, this.setAtlas, [atlasUrl]), null, 'atlas');
    return this;
  }

  get isPlaying(): boolean {
    return this.playing;
  }

  /** Ticks since the start of the loop. Setting them leaves out the frames between. */
  get position(): number {
    return this.tick;
  }

  set position(ticks: number) {
    this.tick = ticks;
    this.told = this.frame - 1;
    this.draw();
  }

  /** Index of the frame that shows now. */
  get frame(): number {
    return Math.max(0, Math.min(Math.floor(this.tick / this.speed), this.total - 1));
  }

  /** Goes on by one tick. `render` false: counts on and draws nothing. */
  update(render = true): void {
    // Until the atlas tells how many frames there are, the clip waits with its first.
    if (!this.playing || !this.total) return;
    this.tell(this.frame);
    if (!this.playing) return;
    this.tick++;
    const length = this.total * this.speed;
    if (this.tick >= length && !this.loop) {
      this.end();
      return;
    }
    if (this.tick >= length + this.loopDelay) {
      this.tick = 0;
      this.told = -1;
    }
    this.tell(this.frame);
    if (render && this.isSeen) this.draw();
  }

  /** Takes the clip off and keeps it for the next one who needs one. Its last holder must let go of it. */
  recover(): void {
    if (this.destroyed || this.isSpare) return;
    this.removeSelf();
    this.offAll();
    this.clearAllTimers();
    this.playing = false;
    this.url = '';
    this.onFrame = null;
    this.onEnd = null;
    this.loopDelay = 0;
    this.filters = null;
    this.alpha = 1;
    this.visible = true;
    this.rotation = 0;
    this.pos(0, 0).scale(1, 1);
    this.hold([]);
    this.draw();
    this.isSpare = true;
    if (spare.length < MAX_SPARE) spare.push(this);
    else this.destroy();
  }

  private setAtlas(url: string, atlas: Atlas | null): void {
    if (url !== this.url || !this.playing) return;
    if (atlas) this.hold(drawingsOf(atlas));
    // A clip without pictures ends at once, so that nobody waits for it.
    this.total ||= Math.max(1, this.frames.length);
    this.draw();
  }

  override destroy(destroyChildren?: boolean): void {
    this.hold([]);
    super.destroy(destroyChildren);
  }

  private hold(frames: TextureCmd[]): void {
    const [before, next] = [this.frames[0], frames[0]];
    if (before) before.texture.source.clips--;
    if (next) next.texture.source.clips++;
    this.frames = frames;
  }

  private draw(): void {
    const inPause = this.tick >= this.total * this.speed;
    const next = inPause ? null : (this.frames[this.frame] ?? null);
    if (next === this.drawn) return;
    this.drawn = next;
    this.graphics.clear();
    if (next) this.graphics.add(next);
  }

  private tell(frame: number): void {
    while (this.told < frame && this.playing) {
      this.told++;
      if (this.onFrame) this.call(this.onFrame, this.told);
    }
  }

  private end(): void {
    this.playing = false;
    const done = this.onEnd;
    this.removeSelf();
    this.call(done);
  }

  private call(callback: Callback, ...values: number[]): void {
    if (isDropped(callback)) return;
    try {
      runCallback(callback, ...values);
    } catch (fault) {
      reportFault(fault, 'clip');
    }
  }
}
