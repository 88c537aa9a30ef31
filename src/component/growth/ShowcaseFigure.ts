import { skinUrl } from '@/component/layout/skins';
import { drawPicture, Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { hover } from '../decoration/motions';
import { RoleBonesView } from '../role/RoleBonesView';

/** Large figures are drawn for this room; their feet stand so far below its middle. */
export const FIGURE = { width: 640, height: 760, feet: 340 };
const FLOAT_HEIGHT = 40;
const FLOAT = { x: 0, y: 16, ms: 4800 };

/** Somebody by the id of his assets, alive where he has joints, with another weapon or his own; or any picture, which may float. */
export type Figure = { assets: number | string; weapon?: number } | { url: string; floats?: boolean; scale?: number };

/** The one figure of a showcase, over its wet mark. Its own point is where the feet stand. */
export class ShowcaseFigure extends Sprite {
  private readonly shadow = this.addChild(new Sprite());
  readonly bonesView = this.addChild(new RoleBonesView());
  private readonly pictureBox = this.addChild(new Sprite());
  private picture: Image | null = null;
  private shown = '';

  constructor() {
    super();
    drawPicture(this.shadow.graphics, skinUrl('footShadow'), -200, -38, 400, 72);
    this.bonesView.on('loaded', this, this.stand);
    this.show(null);
  }

  show(figure: Figure | null): void {
    const still = figure && 'url' in figure ? figure : null;
    const key = still ? `${still.url} ${!!still.floats}` : '';
    this.shadow.visible = !!figure;
    const person = figure && 'assets' in figure ? figure : null;
    this.bonesView.setData(person?.assets ?? '');
    this.bonesView.hold(person?.weapon ?? 0);
    this.pictureBox.scale(still?.scale ?? 1).y = -FIGURE.feet - (still?.floats ? FLOAT_HEIGHT : 0);
    if (key === this.shown) return;
    this.shown = key;
    this.picture?.destroy();
    this.picture =
      still && Object.assign(this.pictureBox.addChild(new Image(still.url)), { anchorX: 0.5, anchorY: 0.5 });
    if (this.picture && still?.floats) hover(this.picture, FLOAT);
  }

  /** Who is taller than his room still stands on the line of the others. What flies stays above it. */
  private stand(): void {
    const { feet, skeleton } = this.bonesView;
    this.bonesView.y = -(skeleton.templet ? Math.max(FIGURE.feet, feet) : FIGURE.feet);
  }
}

export function preload(figure: Figure): void {
  const url = 'url' in figure ? figure.url : AssetsUtil.getPersonUrl(figure.assets);
  if (url) AssetsUtil.preLoad(url, null, AssetsUtil.bonesPool);
}
