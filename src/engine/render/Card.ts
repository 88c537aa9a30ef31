import {
  AbstractRenderer,
  BackgroundSystem,
  Buffer,
  BufferUsage,
  GCSystem,
  Geometry,
  GlBufferSystem,
  GlContextSystem,
  GlGeometrySystem,
  GlLimitsSystem,
  GlProgram,
  GlRenderTargetSystem,
  GlShaderSystem,
  GlStateSystem,
  GlTextureSystem,
  GlUboSystem,
  GlUniformGroupSystem,
  getBatchSamplersUniformGroup,
  TextureSource as PixelSource,
  RendererType,
  RenderTarget,
  Shader,
  State,
  ViewSystem,
} from 'pixi.js';
import { type Part, type Picture, TextureSource } from '../texture/Texture';
import { clock } from '../time/Clock';
import { type Batch, CORNER_LOOK, CORNER_POINT, type Draw, type Pass, type PassKind, type QuadWords } from './Batch';
import { type Held, Pictures } from './Pictures';
import { pageSize } from './Rooms';
import { blurShader, quadShader } from './shaders';

/** More slots would make the shader slower than a further draw costs. */
const MAX_SOURCES = 16;

/** While the card still reads the corners of the last frames, new ones go elsewhere. */
const BUFFERS = 3;

/** A page costs up to 16 MB, so one that nothing was drawn into for so long is given back. */
const PAGE_KEPT_MS = 5000;

const WORD_BYTES = 4;
const QUAD_INDICES = 6;

/** Only those parts of the renderer that speak with the card: the display tree is our own. */
const SYSTEMS = [
  BackgroundSystem,
  ViewSystem,
  GCSystem,
  GlUboSystem,
  GlContextSystem,
  GlLimitsSystem,
  GlBufferSystem,
  GlTextureSystem,
  GlRenderTargetSystem,
  GlGeometrySystem,
  GlUniformGroupSystem,
  GlShaderSystem,
  GlStateSystem,
];

interface Systems {
  gl: WebGL2RenderingContext;
  context: GlContextSystem;
  view: ViewSystem;
  limits: GlLimitsSystem;
  texture: GlTextureSystem;
  renderTarget: GlRenderTargetSystem;
  geometry: GlGeometrySystem;
  shader: GlShaderSystem;
  state: GlStateSystem;
}

class Renderer extends AbstractRenderer<any, any> {
  constructor() {
    const systems = SYSTEMS.map((value: any) => ({ name: value.extension.name, value }));
    super({ name: 'webgl', type: RendererType.WEBGL, systems, renderPipes: [], renderPipeAdaptors: [] });
  }
}

/** Quads from one index to another. */
type Changed = Pick<QuadWords, 'from' | 'to'>;

/** The graphics card: holds pictures and draws quads. */
export class Card {
  maxSources = 8;
  readonly pictures = new Pictures<PixelSource>({
    makePlace: (width, height) => new PixelSource({ width, height, autoGarbageCollect: false }),
    send: (place, picture, part) => this.send(place, picture, part),
  });

  private readonly renderer = new Renderer();
  private readonly systems = this.renderer as unknown as Systems;
  private readonly pages: { target: RenderTarget; source: TextureSource }[] = [];
  /** Quads for which there are indices. */
  private room = 0;
  private readonly indices = new Buffer({
    data: new Uint32Array(0),
    usage: BufferUsage.INDEX | BufferUsage.COPY_DST,
  });
  private readonly geometries: Geometry[] = [];
  private next = 0;
  /** Which points and which looks the last pictures have changed. */
  private readonly changed: Changed[][] = [[], []];
  private shaders!: Record<PassKind, Shader>;
  private readonly state = State.for2d();

  /** Fails when the browser has no WebGL. */
  async open(canvas: HTMLCanvasElement): Promise<void> {
    await this.renderer.init({
      canvas,
      width: canvas.width,
      height: canvas.height,
      backgroundAlpha: 1,
      antialias: false,
      gcActive: false,
      skipExtensionImports: true,
    } as any);
    this.maxSources = Math.min(MAX_SOURCES, this.systems.limits.maxBatchableTextures);
    this.pictures.pieces.areTaken = this.systems.context.webGLVersion > 1;
    const normal = this.makeShader(quadShader(this.maxSources), this.maxSources);
    this.shaders = { normal, mask: normal, blur: this.makeShader(blurShader(pageSize(1)), 1) };
  }

  /** True while the browser has taken the card away. It comes back by itself, and pictures are sent again. */
  get isLost(): boolean {
    return this.systems.context.isLost;
  }

  resize(width: number, height: number): void {
    this.renderer.resize(width, height);
  }

  /** The picture of a page that can be drawn into. */
  readonly pageSource = (page: number): TextureSource => {
    if (!this.pages[page]) {
      const size = pageSize(page);
      const pixels = new PixelSource({ width: size, height: size, autoGarbageCollect: false });
      const source = new TextureSource(null, size, size);
      const held: Held<PixelSource> = { place: pixels, version: 0, picture: null, rows: size };
      source.onCard = held;
      source.drawnAt = clock.now;
      this.pages[page] = { target: new RenderTarget({ colorTextures: [pixels] }), source };
    }
    return this.pages[page]!.source;
  };

  /** Draws a frame. What is drawn aside comes first, the innermost before all. `shows`: else the last one stays on the screen. */
  draw(batch: Batch, shows = true): void {
    const { systems } = this;
    this.pictures.sendChanged();
    this.pictures.sendAhead();
    this.sendCorners(batch);
    if (!shows) return;
    systems.state.set(this.state);
    const { passes } = batch;
    // Passes of one level follow each other; the levels are gone through backwards.
    for (let end = passes.length; end > 0; ) {
      let start = end - 1;
      while (start > 0 && passes[start - 1]!.level === passes[start]!.level) start--;
      for (let i = start; i < end; i++) this.drawPass(passes[i]!, batch.draws);
      end = start;
    }
  }

  /** Gives back what is no longer drawn. */
  beginFrame(): void {
    this.pictures.beginFrame();
    this.pages.forEach(({ target, source }, page) => {
      if (clock.now - source.drawnAt < PAGE_KEPT_MS) return;
      delete this.pages[page];
      target.destroy();
      (source.onCard as Held<PixelSource>).place.destroy();
    });
  }

  private send(place: PixelSource, picture: Picture, part?: Part): void {
    const { gl, texture } = this.systems;
    place.resize(picture.width, picture.height);
    // Binding what is bound already doesn't choose its slot, and the pixels would land in another picture.
    texture.unbind(place);
    texture.bind(place, 0);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
    if (!part) {
      gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, 0, gl.RGBA, gl.UNSIGNED_BYTE, picture);
      return;
    }
    const { x, y, width, height } = part;
    gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, x);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, y);
    gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, width, height, gl.RGBA, gl.UNSIGNED_BYTE, picture);
    gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, 0);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  }

  private drawPass({ kind, page, clear, firstDraw, endDraw }: Pass, draws: readonly Draw[]): void {
    const { systems } = this;
    const { gl } = systems;
    const target = page < 0 ? systems.view.renderTarget : this.pages[page]!.target;
    const clearColor = page < 0 ? [0, 0, 0, 1] : [0, 0, 0, 0];
    systems.renderTarget.bind({ target, clear, clearColor } as any);
    const shader = this.shaders[kind];
    systems.shader.bind(shader);
    systems.geometry.bind(this.geometries[this.next]!, shader.glProgram);
    if (kind === 'mask') gl.blendFunc(gl.ZERO, gl.SRC_ALPHA);
    for (let i = firstDraw; i < endDraw; i++) {
      const { first, count, sources, used } = draws[i]!;
      for (let slot = 0; slot < sources.length; slot++)
        if (used & (1 << slot)) systems.texture.bind((sources[slot]!.onCard as Held<PixelSource>).place, slot);
      systems.geometry.draw('triangle-list', count * QUAD_INDICES, first * QUAD_INDICES);
    }
    if (kind === 'mask') gl.blendFunc(gl.ONE, gl.ONE_MINUS_SRC_ALPHA);
  }

  private sendCorners(batch: Batch): void {
    const { points, looks, room } = batch;
    if (this.room < room) {
      this.room = room;
      this.indices.data = quadIndices(room);
    }
    while (this.geometries.length < BUFFERS) this.geometries.push(this.makeGeometry(batch));
    this.next = (this.next + 1) % BUFFERS;
    const { buffers } = this.geometries[this.next]!;
    sendChanged(points, buffers[0]!, this.changed[0]!);
    sendChanged(looks, buffers[1]!, this.changed[1]!);
  }

  private makeGeometry(batch: Batch): Geometry {
    const usage = BufferUsage.VERTEX | BufferUsage.COPY_DST;
    const [points, looks] = [batch.points, batch.looks].map(
      ({ words }) => new Buffer({ data: words, usage, shrinkToFit: false }),
    );
    const at = (buffer: Buffer, format: any, words: number, offset: number) => ({
      buffer,
      format,
      stride: words * WORD_BYTES,
      offset: offset * WORD_BYTES,
    });
    return new Geometry({
      attributes: {
        aPosition: at(points!, 'float32x2', CORNER_POINT, 0),
        aPlace: at(looks!, 'unorm16x2', CORNER_LOOK, 0),
        aColor: at(looks!, 'unorm8x4', CORNER_LOOK, 1),
        aExtra: at(looks!, 'unorm8x4', CORNER_LOOK, 2),
      },
      indexBuffer: this.indices,
    });
  }

  private makeShader(source: { vertex: string; fragment: string }, maxSources: number): Shader {
    const glProgram = GlProgram.from({ ...source, preferredFragmentPrecision: 'highp' });
    const slots = getBatchSamplersUniformGroup(maxSources);
    return new Shader({ glProgram, resources: { slots } });
  }
}

/** Brings a buffer up to date. It lacks what the last pictures have changed: as many as there are buffers. */
function sendChanged({ words, size, from, to }: QuadWords, buffer: Buffer, last: Changed[]): void {
  last.push({ from, to });
  if (last.length > BUFFERS) last.shift();
  // Only names the words. A buffer that is too small for them takes them all.
  if (buffer.data !== words) buffer.setDataWithSize(words, words.length, false);
  const first = Math.min(...last.map((quads) => quads.from));
  const end = Math.max(...last.map((quads) => quads.to));
  if (end > first) buffer.update((end - first) * size * WORD_BYTES, first * size * WORD_BYTES);
}

function quadIndices(quads: number): Uint32Array {
  const indices = new Uint32Array(quads * QUAD_INDICES);
  for (let i = 0, corner = 0; i < indices.length; corner += 4) {
    indices[i++] = corner;
    indices[i++] = corner + 1;
    indices[i++] = corner + 2;
    indices[i++] = corner;
    indices[i++] = corner + 2;
    indices[i++] = corner + 3;
  }
  return indices;
}
