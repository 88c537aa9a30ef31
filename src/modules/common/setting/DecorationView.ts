import type { Named } from '@/component/layout';
import { CommonHeadView } from '@/component/warrior/CommonHeadView';
import { type Button, type Sprite, View } from '@/engine';
import type { Avatar } from '@/model/meta/Avatar';
import type { AvatarBox } from '@/model/meta/AvatarBox';
import { GameData } from '@/model/meta/GameData';
import type { Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import { TextureUtil } from '@/utils/TextureUtil';
import type { decorationPage } from './decorationPage';

const TEXT_X = 170;
const NAME_COLOR = '#B4560A';

// biome-ignore lint/correctness/noUnusedVariables: both halves of the class must name it
export interface DecorationView<Entry extends Avatar | AvatarBox> extends Named<ReturnType<typeof decorationPage>> {}

/** Everything of one kind that the player can wear, and what he has chosen. */
export abstract class DecorationView<Entry extends Avatar | AvatarBox> extends View {
  protected readonly head = new CommonHeadView(136, 96);
  private store: Updater | null = null;

  constructor(protected selectedId: number) {
    super();
  }

  protected abstract get entries(): Entry[];
  protected abstract get selected(): Entry;
  protected abstract draw(): void;

  override createChildren(): void {
    super.createChildren();
    this.createView(this.constructor.name);
    this.showBg.addChild(this.head);
    this.head.pos(18, (this.showBg.height - this.head.height) / 2);
  }

  override destroy(destroyChildren = true): void {
    this.store?.offUpdate(this, this.refresh);
    super.destroy(destroyChildren);
  }

  onSelect(id: number): void {
    this.selectedId = id;
    this.refresh();
  }

  refresh(): void {
    const { entries, selected } = this;
    this.itemList.array = entries;
    for (const entry of entries) {
      if (entry === selected) entry.addFlag(1);
      else entry.removeFlag(1);
    }
    this.draw();
  }

  protected follow(store: Updater): void {
    this.store?.offUpdate(this, this.refresh);
    this.store = store;
    store.onUpdate(this, this.refresh);
    this.refresh();
  }

  protected drawName(name: string): void {
    const { graphics, height } = this.showBg;
    graphics.clear();
    TextureUtil.drawText(graphics, name, TEXT_X, height / 2 - 25, 'title', 28, NAME_COLOR, null, 0, 'left', 'middle');
  }

  protected drawLine(text: string, color: string): void {
    const { graphics, height } = this.showBg;
    const font = GameResource.FONT_NAME;
    const map = TextUtil.colorBrightMap;
    TextureUtil.drawRichText(
      graphics,
      text,
      TEXT_X,
      height / 2 + 24,
      font,
      24,
      color,
      null,
      0,
      'left',
      'middle',
      false,
      map,
    );
  }

  /** Puts one or two buttons into the middle; the others hide. */
  protected place(...shown: [button: Button, tip: Sprite | null][]): void {
    for (const button of [this.useBtn, this.pathBtn, this.activeBtn, this.addTimeBtn]) button.visible = false;
    for (const tip of [this.useBtnTip, this.activeBtnTip, this.addTimeBtnTip]) tip.graphics.clear();
    const gap = shown.length > 1 ? 90 : 0;
    const { width } = this.useBtn;
    let x = (this.width - width * shown.length - gap) / 2;
    for (const [button, tip] of shown) {
      button.visible = true;
      button.x = x;
      if (tip) {
        tip.x = x;
        TextureUtil.drawTipAlert(tip.graphics, width + TextureUtil.TIP_ICON_BUTTON_OFFSET_X, 5);
      }
      x += width + gap;
    }
  }

  protected drawHead(avatar: number, avatarBox: number): void {
    this.head.setData(GameData.profile.getBodyAssets(), avatar, avatarBox);
  }
}
