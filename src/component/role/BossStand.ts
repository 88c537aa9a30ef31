import { drawPicture, Sprite, View } from '@/engine';
import { fillParent } from '../control/dress';
import { skins, skinUrl } from '../layout/skins';
import { RoleBonesView } from './RoleBonesView';

/** On the lowest stage he has so much room; he grows with it. */
const ROOM = { height: 390, scale: 0.6, most: 0.88 };
const FEET = 30;
/** Of a large figure's, against the drawn one. */
const SHADOW = 3.2;

/** A boss, as large as the box that he stands in lets him be. */
export class BossStand extends View {
  private readonly shadow = this.addChild(new Sprite());
  private readonly figure = this.addChild(new RoleBonesView());

  constructor() {
    super();
    const { width, height } = skins.footShadow;
    drawPicture(this.shadow.graphics, skinUrl('footShadow'), -width / 2, -height / 2, width, height);
    this.figure.on('loaded', this, this.place);
    fillParent(this);
  }

  show(bodyAssets: number): void {
    this.shadow.visible = bodyAssets > 0;
    this.figure.setData(bodyAssets);
  }

  override changeSize(): void {
    super.changeSize();
    if (this.hasWidth && this.hasHeight) this.place();
  }

  private place(): void {
    const { width, height, figure } = this;
    const scale = Math.min(ROOM.most, (ROOM.scale * height) / ROOM.height);
    const ground = height - FEET;
    this.shadow.pos(width / 2, ground).scale(SHADOW * scale);
    figure.pos(width / 2, ground - figure.feet * scale).scale(scale);
  }
}
