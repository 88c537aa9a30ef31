import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import type { AssetsTemplate } from '@/conf/look/look';
import {
  type Button,
  Dispatcher,
  type Figure,
  Handler,
  loader,
  Rect,
  Skeleton,
  Sprite,
  type TextInput,
  Texture,
} from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { BonesEditView } from './BonesEditView';

interface Offset {
  x: number;
  y: number;
  /** Percent. */
  scale: number;
}

const NO_OFFSET: Offset = { x: 0, y: 0, scale: 100 };

/**
 * A large figure, alive where it has joints, else a picture. The middle of the figure is the sprite's own point; each kind
 * of screen may move and size it.
 */
export class RoleBonesView extends Sprite {
  /** Shows the editors of all figures, on platforms for tests. */
  static isDebugBone = false;
  /** Raised when the editor's close button was tapped. */
  static readonly E_CLOSE = 'E_BONES_CLOSE';

  /** The kind of screen, by which the sheet of figures knows its place there. Set it before the figure. */
  offsetType = '';

  /** The editor and its parts. Whoever has the editor needs to hand over nothing else. */
  editView: BonesEditView | null = null;
  updateBtn: Button | null = null;
  compareBtn: Button | null = null;
  syncBtn: Button | null = null;
  offsetInput: TextInput | null = null;
  scaleInput: TextInput | null = null;
  hitInput: TextInput | null = null;
  editable = false;
  /** How far below its middle the figure stands. */
  feet = 0;

  private readonly body = this.addChild(new Sprite());
  readonly skeleton = this.body.addChild(new Skeleton());
  private assets: AssetsTemplate | null = null;
  private url = '';
  private weaponUrl = '';
  private edited: Offset | null = null;

  setData(assetsId: number | string): void {
    this.assets = GameConfig.getAssetsTemplate(Number(assetsId));
    const url = AssetsUtil.getPersonUrl(assetsId);
    if (url === this.url) return;
    this.url = url;
    this.edited = null;
    this.skeleton.templet = null;
    this.body.graphics.clear();
    if (!url) return;
    AssetsUtil.bonesPool.putItem(url, this);
    const figure = loader.getRes(url);
    if (figure) this.onFigure(url, figure);
    else loader.load(url, Handler.create(this, this.onFigure, [url]));
  }

  /** Puts the weapon with these assets into its hand; 0: its own. */
  hold(weaponId: number): void {
    const url = weaponId ? AssetsUtil.getPersonUrl(weaponId) : '';
    if (url === this.weaponUrl) return;
    this.weaponUrl = url;
    this.skeleton.borrowed = null;
    if (!url) return;
    AssetsUtil.bonesPool.putItem(url, this);
    loader.load(url, Handler.create(this, this.onWeapon, [url]));
  }

  /** How far to the left it reaches between two heights. Infinite where there is nothing of it. */
  leftBetween(top: number, bottom: number): number {
    const { body, skeleton } = this;
    const [from, to] = [top, bottom].map((y) => (y - body.y) / body.scaleY - skeleton.y);
    return body.x + body.scaleX * skeleton.leftBetween(from, to);
  }

  /** Shows the editor where figures are worked on, and hides it everywhere else. */
  checkEditor(): boolean {
    const { editView } = this;
    const on = ClientConfig.isDebugPlatform() && (RoleBonesView.isDebugBone || this.editable);
    if (!editView) return on;
    editView.visible = on;
    if (!on) return false;
    (this.updateBtn ?? editView.updateBtn).on('click', this, this.readEditor);
    (this.compareBtn ?? editView.compareBtn).on('click', this, this.compare);
    (this.syncBtn ?? editView.syncBtn).on('click', this, this.copyOffset);
    editView.closeBtn.on('click', this, () => Dispatcher.dispatch(this, RoleBonesView.E_CLOSE));
    return true;
  }

  private onFigure(url: string, figure: Figure | Texture | null): void {
    if (url !== this.url || !figure) return;
    if (figure instanceof Texture) {
      const { sourceWidth, sourceHeight } = figure;
      this.body.graphics.drawTexture(figure, -sourceWidth / 2, -sourceHeight / 2);
      this.feet = sourceHeight / 2;
    } else {
      this.skeleton.templet = figure;
      this.skeleton.y = -(figure.bounds.y + figure.bounds.height / 2);
      this.skeleton.play('stand', true);
      this.feet = this.skeleton.y;
    }
    this.place(this.offset);
    this.event('loaded');
  }

  private onWeapon(url: string, weapon: Figure | null): void {
    if (url !== this.weaponUrl) return;
    this.skeleton.borrowed = weapon;
    this.event('armed');
  }

  private get offset(): Offset {
    return this.edited ?? this.assets?.bonesConfig.offsetMap[this.offsetType] ?? NO_OFFSET;
  }

  private place({ x, y, scale }: Offset): void {
    this.body.pos(x, y).scale(scale / 100);
  }

  private readEditor(): void {
    const { editView } = this;
    const [x = 0, y = 0] = numbersIn(this.offsetInput ?? editView?.offsetInput);
    const [scale = 100] = numbersIn(this.scaleInput ?? editView?.scaleInput);
    const hit = numbersIn(this.hitInput ?? editView?.hitInput);
    this.edited = { x, y, scale };
    if (hit.length === 4) this.hitArea = new Rect(...(hit as [number, number, number, number]));
    this.place(this.edited);
  }

  /** Goes to and fro between the place of the sheet and the new one. */
  private compare(): void {
    const { edited } = this;
    const isNew = edited && this.body.x === edited.x && this.body.y === edited.y;
    this.edited = null;
    this.place(isNew || !edited ? this.offset : edited);
    this.edited = edited;
  }

  /** For the sheet of figures. */
  private copyOffset(): void {
    void navigator.clipboard?.writeText(JSON.stringify({ [this.offsetType]: this.offset }));
  }
}

function numbersIn(input: TextInput | null | undefined): number[] {
  return (input?.text ?? '').split(',').filter(Boolean).map(Number);
}
