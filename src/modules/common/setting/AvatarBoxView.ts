import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/template/ItemTemplate';
import type { AvatarBox } from '@/model/meta/AvatarBox';
import type { AvatarBoxData } from '@/model/meta/AvatarBoxData';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AvatarBoxViewItem } from './AvatarBoxViewItem';
import { DecorationView } from './DecorationView';

const DEFAULT_CARD = 31900001;

/** Frames round the player's head, some of them for a time. */
export class AvatarBoxView extends DecorationView<AvatarBox> {
  setAvatarBoxData(store: AvatarBoxData): void {
    this.itemList.itemRender = AvatarBoxViewItem;
    this.follow(store);
    this.timerLoop(1000, this, this.drawTime);
  }

  getAvatarBox(): AvatarBox {
    return this.selected;
  }

  /** The first frame of all, then what can be unlocked, what can be worn, and the rest. */
  sortAvatarBox(list: AvatarBox[]): AvatarBox[] {
    const rank = (box: AvatarBox) => {
      if (box.getTemplate().cards.includes(DEFAULT_CARD)) return 0;
      if (box.isEnable()) return 1;
      return box.expired ? 3 : 2;
    };
    return list.sort((a, b) => rank(a) - rank(b) || a.templateId - b.templateId);
  }

  protected override get entries(): AvatarBox[] {
    return this.sortAvatarBox(GameData.avatarBoxData.getShowAvatarBoxList());
  }

  protected override get selected(): AvatarBox {
    const { avatarBoxData } = GameData;
    const first = GameConfig.getItemTemplate(DEFAULT_CARD)?.target ?? 0;
    return avatarBoxData.getAvatarBox(this.selectedId) ?? avatarBoxData.getAvatarBox(first) ?? this.entries[0];
  }

  protected override draw(): void {
    const { selected: box, useBtn, useBtnTip, pathBtn, activeBtn, addTimeBtn } = this;
    this.drawHead(GameData.profile.avatar, box.templateId);
    this.drawTime();
    const isUsed = box.templateId === GameData.profile.avatarBox;
    useBtn.disabled = isUsed;
    useBtn.label = isUsed ? '使用中' : '使用';
    const wears = box.expired ? pathBtn : useBtn;
    // Who can have it for good needs no more days of it.
    if (box.isForeverActive()) this.place([wears, null], [activeBtn, this.activeBtnTip]);
    else if (box.isAddTime()) this.place([wears, null], [addTimeBtn, this.addTimeBtnTip]);
    else if (box.isEnable()) {
      useBtn.disabled = false;
      useBtn.label = '啟動';
      this.place([useBtn, useBtnTip]);
    } else this.place([wears, null]);
  }

  /** The name, and how long the frame lasts or where it comes from. */
  private drawTime(): void {
    const { expired, expireTime, getTemplate } = this.selected;
    const item = GameConfig.getItemTemplate(getTemplate.call(this.selected).cards[0]);
    this.drawName(item?.name ?? '');
    if (expired) {
      if (item) this.drawItemPath(item);
      return;
    }
    const left = Math.max(0, expireTime - DateUtil.now());
    const time = expireTime ? GameResource.getRemainTime(left) : '永久有效';
    this.drawLine(GameResource.getResource('剩餘時間：<#g>{0}<#n>', time), '#5a3b2c');
  }

  /** Of several sources the last one. */
  private drawItemPath({ path }: ItemTemplate): void {
    const [kind, name, ...more] = path.at(-1)?.split('#') ?? [];
    if (!kind) return;
    const source = kind === '1' ? (GameConfig.getQuestsPathTemplate(name)?.name ?? '') : [name, ...more].join('#');
    this.drawLine(GameResource.getResource('未啟動：<#g>{0}<#n>', source), '#884C17');
  }
}
