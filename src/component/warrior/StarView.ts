import { Handler, loader, type Texture, View } from '@/engine';

/** A line of stars: those that have been reached, then the places of the others. Set what it shows, then call `show`. */
export class StarView extends View {
  star = 0;
  /** Places in all. 0: only the reached ones. */
  total = 0;
  skin = 'ui/custom/star_30.png';
  /** Room between two; stars may overlap. */
  gap = 0;
  vertical = false;
  private darkSkin = '';

  override get gray(): boolean {
    return super.gray;
  }

  /** The picture of a place that isn't reached; without one it stays free. True greys the whole line, as everywhere. */
  override set gray(value: string | boolean) {
    if (typeof value === 'string') this.darkSkin = value;
    else super.gray = value;
  }

  show(): void {
    const lit: Texture | null = loader.findTexture(this.skin);
    const dark: Texture | null = this.darkSkin ? loader.findTexture(this.darkSkin) : null;
    const missing = [lit ? '' : this.skin, dark ? '' : this.darkSkin].filter(Boolean);
    // Their size decides about their places.
    if (missing.length) loader.load(missing, Handler.create(this, this.onPictures));
    if (lit) this.draw(lit, dark);
  }

  private onPictures(): void {
    const lit = loader.findTexture(this.skin);
    if (lit) this.draw(lit, this.darkSkin ? loader.findTexture(this.darkSkin) : null);
  }

  private draw(lit: Texture, dark: Texture | null): void {
    const { graphics, vertical, gap, star } = this;
    const { sourceWidth: width, sourceHeight: height } = lit;
    const count = Math.max(this.total, star);
    const step = (vertical ? height : width) + gap;
    const length = Math.max(0, count * step - gap);
    graphics.clear();
    for (let i = 0; i < count; i++) {
      const texture = i < star ? lit : dark;
      if (texture) graphics.drawTexture(texture, vertical ? 0 : i * step, vertical ? i * step : 0, width, height);
    }
    this.size(vertical ? width : length, vertical ? length : height);
  }
}
