import { type Picture, Texture, TextureSource } from '../texture/Texture';
import type { AtlasFile } from './AtlasFile';
import { besideFile } from './address';
import { files } from './files';

/** The textures of one atlas file. */
export interface Atlas {
  /** By the names that the file gives them. */
  frames: ReadonlyMap<string, Texture>;
  /** The point of the untrimmed frame that stands where a clip is put. Null: its middle. */
  origin: { x: number; y: number } | null;
}

/** One thing being loaded, with all files that belong to it. Notes the pictures and textures that it brings. */
export class Reading {
  /** By the addresses of their pictures. */
  readonly sources = new Map<string, TextureSource>();
  readonly textures: Texture[] = [];
  /** What has been asked for before a file names it. */
  private readonly coming = new Map<string, Promise<any>>();

  constructor(
    readonly url: string,
    readonly cancel: AbortSignal,
  ) {}

  /** Asks for files that it is known to name: else each would wait until the one that names it is here. */
  expect(paths: readonly string[]): void {
    for (const path of paths) {
      const file = path.endsWith('.json') ? this.json(path) : files.picture(path, this.cancel);
      // Whoever needs it hears of its fault.
      file.catch(() => {});
      this.coming.set(path, file);
    }
  }

  json(path = this.url): Promise<any> {
    return this.coming.get(path) ?? files.json(path, this.cancel);
  }

  text(): Promise<string> {
    return files.text(this.url, this.cancel);
  }

  buffer(): Promise<ArrayBuffer> {
    return files.buffer(this.url, this.cancel);
  }

  /** Has the browser keep the file, and the pictures of an atlas. */
  async store(): Promise<void> {
    if (!this.url.endsWith('.json')) return void (await this.buffer());
    const { images = [] }: Partial<AtlasFile> = await this.json();
    await Promise.all(images.map((image) => files.buffer(besideFile(this.url, image), this.cancel)));
  }

  async texture(): Promise<Texture> {
    const source = await this.source(this.url, density(this.url));
    const texture = new Texture(source, this.url);
    this.textures.push(texture);
    return texture;
  }

  async atlas(file: AtlasFile, url = this.url): Promise<Atlas> {
    const scale = file.scale ?? 1;
    const first = await Promise.all(file.images.map((image) => this.source(besideFile(url, image), scale)));
    const later = (file.later ?? []).map(({ image, width, height }) =>
      this.laterSource(besideFile(url, image), width / scale, height / scale),
    );
    const sources = [...first, ...later];
    const frames = new Map<string, Texture>();
    for (const [name, f] of Object.entries(file.frames)) {
      const texture = new Texture(
        sources[f.image ?? 0]!,
        `${atlasFolder(url)}/${name}`,
        f.x / scale,
        f.y / scale,
        f.width / scale,
        f.height / scale,
        (f.offsetX ?? 0) / scale,
        (f.offsetY ?? 0) / scale,
        (f.sourceWidth ?? f.width) / scale,
        (f.sourceHeight ?? f.height) / scale,
      );
      frames.set(name, texture);
      this.textures.push(texture);
    }
    return { frames, origin: file.origin ? { x: file.origin[0] / scale, y: file.origin[1] / scale } : null };
  }

  /** As if its pixels had been given back: whoever draws one of its textures, or asks for it, brings them. */
  private laterSource(path: string, width: number, height: number): TextureSource {
    const source = new TextureSource(null, width, height);
    source.destroyed = true;
    this.sources.set(path, source);
    return source;
  }

  private async source(path: string, scale: number): Promise<TextureSource> {
    const picture: Picture = await (this.coming.get(path) ?? files.picture(path, this.cancel));
    const source = new TextureSource(picture, picture.width / scale, picture.height / scale);
    this.sources.set(path, source);
    return source;
  }
}

/** Pixels for one unit of the stage: "item/7@2x.png" is drawn twice as fine as it is shown. */
function density(url: string): number {
  return Number(/@(\d)x\.\w+$/.exec(url)?.[1] ?? 1);
}

/** The folder whose pictures an atlas holds: "ui/kit" for "ui/kit.json". */
export function atlasFolder(url: string): string {
  return url.replace(/\.json$/, '');
}

/** Tells an atlas from other files of the same ending. */
export function isAtlasFile(data: any): data is AtlasFile {
  return Array.isArray(data?.images) && typeof data.frames === 'object';
}
