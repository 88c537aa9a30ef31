import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper, quality } from '@/component/layout/tokens';
import { CommonHeadView } from '@/component/warrior/CommonHeadView';
import { GameConfig } from '@/conf/GameConfig';
import { isSettled } from '@/core/mvc';
import { type Button, type Sprite, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Avatar } from '@/model/meta/profile/Avatar';
import type { AvatarBox } from '@/model/meta/profile/AvatarBox';
import type { Updater } from '@/model/meta/Updater';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import type { decorationPage } from './decorationPage';
import { writeLine } from './writeLine';

const TEXT_X = 170;
const NAME_STYLE = { font: 'title', size: 28, color: quality[4].text, valign: 'middle' } as const;
const BUTTON_GAP = 40;

// biome-ignore lint/correctness/noUnusedVariables: both halves of the class must name it
export interface DecorationView<Entry extends Avatar | AvatarBox> extends Named<ReturnType<typeof decorationPage>> {}

/** Everything of one kind that the player can wear, and what he has chosen. */
export abstract class DecorationView<Entry extends Avatar | AvatarBox> extends View {
  private readonly head = new CommonHeadView(136, 94);

  constructor(protected selectedId: number) {
    super();
  }

  protected abstract get entries(): Entry[];
  protected abstract get selected(): Entry;
  /** The preview and the buttons. */
  protected abstract draw(): void;

  override createChildren(): void {
    super.createChildren();
    this.createView(this.constructor.name);
    this.showBg.addChild(this.head);
    this.head.pos(16, (this.showBg.height - this.head.height) / 2);
  }

  onSelect(id: number): void {
    this.selectedId = id;
    this.refresh();
  }

  refresh(): void {
    const { entries, selected } = this;
    this.itemList.array = entries;
    for (const entry of entries) {
      if (entry === selected) entry.addFlag(Avatar.FLAG_SELECTED);
      else entry.removeFlag(Avatar.FLAG_SELECTED);
    }
    this.drawTime();
    this.draw();
  }

  protected follow(store: Updater): void {
    follow(this, store, this.refresh);
    DateUtil.onTimer(this, this.drawTime);
    this.refresh();
  }

  /** Puts one or two buttons into the middle; the others hide. Of two, the right one is the next step. */
  protected place(...shown: [button: Button, tip?: Sprite][]): void {
    for (const button of [this.useBtn, this.pathBtn, this.activeBtn, this.addTimeBtn]) button.visible = false;
    for (const tip of [this.useBtnTip, this.activeBtnTip, this.addTimeBtnTip]) tip.graphics.clear();
    this.useBtn.skin = skinUrl(shown.length > 1 ? 'buttonSecondary' : 'buttonPrimary');
    const { width } = this.useBtn;
    let x = (this.width - (width + BUTTON_GAP) * shown.length + BUTTON_GAP) / 2;
    for (const [button, tip] of shown) {
      button.visible = true;
      button.x = x;
      if (tip) TextureUtil.drawTipAlert(tip.graphics, x + width + TextureUtil.TIP_ICON_BUTTON_OFFSET_X);
      x += width + BUTTON_GAP;
    }
  }

  /** Says what a tap would do with the chosen one. */
  protected labelUseButton(isWorn: boolean, unlocks: boolean): void {
    const isUsed = isSettled(isWorn);
    this.useBtn.disabled = isUsed && !unlocks;
    this.useBtn.label = unlocks ? '啟動' : isUsed ? '使用中' : '使用';
  }

  protected drawHead(avatar: number, avatarBox: number): void {
    this.head.setData(GameData.profile.getBodyAssets(), avatar, avatarBox);
  }

  /** The name, and how long it lasts or where it comes from. */
  private drawTime(): void {
    const { graphics, height } = this.showBg;
    const { expired, expireTime } = this.selected;
    const item = this.selected.getItemTemplate();
    const write = (pattern: string, value: string, color?: string) =>
      writeLine(graphics, GameResource.fill(pattern, value), TEXT_X, height / 2 + 24, color);
    graphics.clear();
    graphics.fillText(item?.name ?? '', TEXT_X, height / 2 - 25, NAME_STYLE);
    if (!expired) {
      const left = Math.max(0, expireTime - DateUtil.now());
      write('剩餘時間：<#g>{0}<#n>', expireTime ? GameResource.getRemainTime(left) : '永久有效');
    } else if (item?.path.length) write('未啟動：<#g>{0}<#n>', sourceOf(item.path.at(-1)!), onPaper.number);
  }
}

/** Reads "1#kind#target" and "2#text". */
function sourceOf(entry: string): string {
  const [type, ...fields] = entry.split('#');
  return type === '1' ? (GameConfig.getQuestsPathTemplate(fields[0])?.name ?? '') : fields.join('#');
}
