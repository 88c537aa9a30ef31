import { View } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import { fillParent } from '../control/dress';
import { RoleView } from './RoleView';

/** On the lowest stage he has so much room; he grows with it. */
const ROOM = { height: 390, scale: 1.85, most: 2.7 };
const FEET = 30;

/** A boss, as large as the box that he stands in lets him be. */
export class BossStand extends View {
  private readonly figure = this.addChild(new RoleView());

  constructor() {
    super();
    this.figure.showName = false;
    fillParent(this);
  }

  show(bodyAssets: number): void {
    this.figure.setData(Object.assign(new RoleData(), { bodyAssets, dir: 4 }), true);
  }

  override changeSize(): void {
    super.changeSize();
    if (!this.hasWidth || !this.hasHeight) return;
    const { width, height } = this;
    this.figure.pos(width / 2, height - FEET).scale(Math.min(ROOM.most, (ROOM.scale * height) / ROOM.height));
  }
}
