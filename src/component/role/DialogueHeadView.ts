import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { Image, Label, Sprite, UIUtils } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { RoleBonesView } from './RoleBonesView';

const FIGURE = { width: 480, height: 560 };
const PLATE_HEIGHT = 62;
const PLATE_MIN = 180;
const NAME_SIZE = 30;
const SILENT = 0.62;

/** Somebody who speaks in a dialogue, from the belt up. Its own point is the middle of the lower edge. */
export class DialogueHeadView extends Sprite {
  /** The board with the name. It stands before the text box, so whoever shows the box places it. */
  readonly plate = new Sprite();

  private readonly figure = this.addChild(new Image());
  private readonly ground = this.plate.addChild(new Image(skinUrl('plate')));
  private readonly label = this.plate.addChild(new Label());
  private bones: RoleBonesView | null = null;
  private assetsId = 0;

  constructor() {
    super();
    this.mouseEnabled = false;
    this.plate.mouseEnabled = false;
    this.plate.visible = false;
    this.ground.sizeGrid = skinGrid('plate')!;
    Object.assign(this.label, {
      font: 'title',
      fontSize: NAME_SIZE,
      color: onDark.text,
      align: 'center',
      valign: 'middle',
    });
    this.figure.pos(-FIGURE.width / 2, -FIGURE.height);
  }

  /**
   * `side`: 0 left, 1 right; people look at each other. Who keeps his looks is not drawn anew. `boneMode`: as the large figure,
   * to see how it stands here.
   */
  setData(side: number, assetsId: number, name: string, boneMode = false): void {
    if (boneMode !== !!this.bones) this.switchBones(boneMode);
    this.bones?.setData(assetsId);
    if (assetsId !== this.assetsId) {
      this.assetsId = assetsId;
      this.figure.skin = assetsId ? AssetsUtil.getBigHeadUrl(assetsId) : '';
      this.figure.scaleX = side ? -1 : 1;
      this.figure.x = ((side ? 1 : -1) * FIGURE.width) / 2;
    }
    this.label.text = name;
    const width = Math.max(PLATE_MIN, this.label.textWidth + 56);
    this.label.size(width, PLATE_HEIGHT);
    this.ground.size(width, PLATE_HEIGHT);
    this.plate.size(width, PLATE_HEIGHT);
    this.plate.visible = !!name;
  }

  light(): void {
    UIUtils.bright(this, 1);
    this.plate.visible = !!this.label.text;
  }

  /** Listens. What he has shown stays. */
  dark(): void {
    UIUtils.bright(this, SILENT);
    this.plate.visible = false;
  }

  private switchBones(on: boolean): void {
    this.figure.visible = !on;
    this.bones?.destroy();
    this.bones = on ? this.addChild(new RoleBonesView()) : null;
    if (!this.bones) return;
    this.bones.offsetType = 'dialogue';
    this.bones.pos(0, -FIGURE.height / 2);
  }

  override destroy(destroyChildren = true): void {
    if (!this.plate.destroyed) this.plate.destroy();
    super.destroy(destroyChildren);
  }
}
