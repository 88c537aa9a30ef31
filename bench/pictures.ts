import { type Atlas, loader, Texture, TextureSource } from '@/engine';

const PAGE = 1024;
const GAP = 2;

type Paint = (pen: CanvasRenderingContext2D, width: number, height: number) => void;

/** A page that is filled with pictures from the top, as the game's own atlases are. */
export class Sheet {
  private readonly canvas = document.createElement('canvas');
  private readonly source: TextureSource;
  private x = 0;
  private y = 0;
  private row = 0;

  constructor(width = PAGE, height = PAGE) {
    this.canvas.width = width;
    this.canvas.height = height;
    this.source = new TextureSource(this.canvas, width, height);
  }

  add(width: number, height: number, paint: Paint): Texture {
    if (this.x + width > this.canvas.width) {
      this.x = 0;
      this.y += this.row + GAP;
      this.row = 0;
    }
    const { x, y } = this;
    this.x += width + GAP;
    this.row = Math.max(this.row, height);
    const pen = this.canvas.getContext('2d')!;
    pen.save();
    pen.translate(x, y);
    paint(pen, width, height);
    pen.restore();
    return new Texture(this.source, '', x, y, width, height);
  }
}

/** A picture of its own, as large ones are. */
export function picture(width: number, height: number, hue: number): Texture {
  return new Sheet(width, height).add(width, height, card(hue));
}

/** A clip of so many frames, ready under its address. */
export function clip(url: string, width: number, height: number, frames: number, sheet = new Sheet()): string {
  if (loader.getRes(url)) return url;
  const atlas: Atlas = { frames: new Map(), origin: null };
  const hue = [...url].reduce((sum, c) => sum * 31 + c.charCodeAt(0), 7) % 360;
  const textures = atlas.frames as Map<string, Texture>;
  for (let i = 0; i < frames; i++) textures.set(`${i}`, sheet.add(width, height, blob(hue, i / frames)));
  loader.cacheRes(url, atlas);
  return url;
}

export function card(hue: number): Paint {
  return (pen, w, h) => {
    const paint = pen.createLinearGradient(0, 0, w, h);
    paint.addColorStop(0, `hsl(${hue} 40% 70%)`);
    paint.addColorStop(1, `hsl(${hue + 40} 45% 35%)`);
    pen.fillStyle = paint;
    pen.fillRect(0, 0, w, h);
  };
}

export function blob(hue: number, phase: number): Paint {
  return (pen, w, h) => {
    const swing = 0.85 + 0.15 * Math.sin(phase * 2 * Math.PI);
    pen.fillStyle = `hsl(${hue} 50% 50%)`;
    pen.beginPath();
    pen.ellipse(w / 2, h / 2, (w / 2) * swing, (h / 2) * (1.7 - swing) * 0.95, 0, 0, 2 * Math.PI);
    pen.fill();
  };
}
