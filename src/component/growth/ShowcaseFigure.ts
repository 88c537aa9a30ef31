import { skinUrl } from '@/component/layout/skins';
import { drawPicture, Image, Rect, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { hover } from '../decoration/motions';
import { RoleBonesView } from '../role/RoleBonesView';

/** Large figures are drawn for this room; their feet stand so far below its middle. */
export const FIGURE = { width: 640, height: 760, feet: 340 };
const FLOAT_HEIGHT = 40;
const FLOAT = { x: 0, y: 16, ms: 4800 };
/** Between a label and the point of a weapon, which moves a little; and the longest step aside. */
const ASIDE = { air: 12, most: 90 };

/** Somebody by the id of his assets, alive where he has joints, with another weapon or his own; or any picture, which may float. */
export type Figure = { assets: number | string; weapon?: number } | { url: string; floats?: boolean; scale?: number };

/** The one figure of a showcase, over its wet mark. Its own point is where the feet stand. */
export class ShowcaseFigure extends Sprite {
  private readonly shadow = this.addChild(new Sprite());
  readonly bonesView = this.addChild(new RoleBonesView());
  private readonly pictureBox = this.addChild(new Sprite());
  private picture: Image | null = null;
  private shown = '';
  private label = new Rect();

  constructor() {
    super();
    drawPicture(this.shadow.graphics, skinUrl('footShadow'), -200, -38, 400, 72);
    this.bonesView.on('loaded', this, this.stand);
    this.bonesView.on('armed', this, this.stepAside);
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

  /**
   * Steps aside until neither his weapon nor his head is behind a label that hangs at his left. One at his right has nothing
   * before it: he holds his weapon on the other side. Both lie in one box, or he in a box beside the label.
   */
  keepOff(label: Sprite, box?: Sprite): void {
    const place = new Rect(label.x, label.y, label.width * label.scaleX, label.height * label.scaleY);
    this.label = seenFrom(this, box ? seenFrom(box, place) : place);
    this.stepAside();
  }

  private stepAside(): void {
    const { label, bonesView, shadow } = this;
    const left = bonesView.leftBetween(label.y - bonesView.y, label.bottom - bonesView.y);
    const hidden = label.right < 0 ? label.right + ASIDE.air - left : 0;
    bonesView.x = shadow.x = Math.max(0, Math.min(ASIDE.most, hidden));
  }

  /** Who is taller than his room still stands on the line of the others. What flies stays above it. */
  private stand(): void {
    const { feet, skeleton } = this.bonesView;
    this.bonesView.y = -(skeleton.templet ? Math.max(FIGURE.feet, feet) : FIGURE.feet);
    this.stepAside();
  }
}

const seenFrom = ({ x, y, scaleX, scaleY }: Sprite, place: Rect): Rect =>
  new Rect((place.x - x) / scaleX, (place.y - y) / scaleY, place.width / scaleX, place.height / scaleY);

export function preload(figure: Figure): void {
  const url = 'url' in figure ? figure.url : AssetsUtil.getPersonUrl(figure.assets);
  if (url) AssetsUtil.preLoad(url, null, AssetsUtil.bonesPool);
}
