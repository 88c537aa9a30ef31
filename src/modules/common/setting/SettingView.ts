import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { CommonHeadView } from '@/component/warrior/CommonHeadView';
import { ClientConfig } from '@/conf/ClientConfig';
import type { Button } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Profile } from '@/model/meta/Profile';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { SDKManager } from '@/utils/SDKManager';
import { SoundUtil } from '@/utils/SoundUtil';
import { TextUtil } from '@/utils/TextUtil';
import { TextureUtil } from '@/utils/TextureUtil';
import { AbstractPopup, GameApp } from '@/view';
import type layout from './SettingView.layout';

export const FEATURE = 9001;
const GIFT_CODE = 900103;
const UNSTUCK = 900104;

const SLOT = 100;
const SLOT_GAP = 12;
const TEXT_X = 168;
const LINES = [32, 62, 92, 122];
const ACCOUNT_LENGTH = 18;
const ACCOUNT_WIDTH = 272;
const IOS_NOTE = '（IOS用戶請通過手機音量鍵調節場景音樂大小）';
const IOS_SHIFT = 43;

export interface SettingView extends Named<typeof layout> {}

/** The player's own corner: his card, sound, and the ways out. */
export class SettingView extends AbstractPopup {
  private readonly head = new CommonHeadView(104, 72);

  override createChildren(): void {
    super.createChildren();
    this.head.pos(30, 10);
    this.cardView.addChild(this.head);
    for (const slider of [this.musicSlider, this.soundSlider]) slider.on('mousedown', null, (e) => e.stopPropagation());
    GameData.profile.onUpdate(this, this.drawShow);
    GameData.featureData.getFeature(FEATURE).onUpdate(this, this.drawShow);
    this.placeButtons();
    this.drawPanel();
    this.drawShow();
  }

  override destroy(destroyChildren = true): void {
    GameData.profile.offUpdate(this, this.drawShow);
    GameData.featureData.getFeature(FEATURE).offUpdate(this, this.drawShow);
    super.destroy(destroyChildren);
  }

  /** The card: who the player is. */
  drawShow(): void {
    const { profile, clanData, featureData } = GameData;
    const { cardView, renameBtn, copyBtn } = this;
    const g = cardView.graphics;
    g.clear();
    this.head.setData(profile.getBodyAssets(), profile.avatar, profile.avatarBox);
    const write = (line: number, text: string, size = 24) => {
      TextureUtil.drawRichText(
        g,
        text,
        TEXT_X,
        LINES[line],
        GameResource.FONT_NAME,
        size,
        onPaper.text,
        null,
        0,
        'left',
        'middle',
      );
      return cardView.x + TEXT_X + GameApp.measureRichTextWidth(text, size, GameResource.FONT_NAME);
    };
    const fill = GameResource.getResource;
    renameBtn.x = write(0, fill('昵稱：<#DF770F>{0}<#n>', TextUtil.escape(profile.name))) + 4;
    write(1, fill('等級：<#3D6D59>{0}<#n>', GameUtil.getShowLevel(profile.level)));
    write(2, fill('仙盟：<#3D6D59>{0}<#n>', TextUtil.escape(clanData.clan?.name ?? '暫無仙盟')));
    const label = write(3, '帳號：');
    const size = this.accountSize(profile.account);
    const account = `<#3D6D59>${TextUtil.escape(profile.account)}<#n>`;
    const left = label - cardView.x;
    TextureUtil.drawRichText(
      g,
      account,
      left,
      LINES[3],
      GameResource.FONT_NAME,
      size,
      onPaper.text,
      null,
      0,
      'left',
      'middle',
    );
    copyBtn.x = label + GameApp.measureRichTextWidth(account, size, GameResource.FONT_NAME) + 4;
    copyBtn.y = cardView.y + LINES[3] - copyBtn.height / 2;

    this.decorateTip.graphics.clear();
    if ([900101, 900102].some((id) => featureData.getFeature(id).displayTipNum > 0)) {
      TextureUtil.drawTipAlert(
        this.decorateTip.graphics,
        this.decorateBtn.width + TextureUtil.TIP_ICON_BUTTON_OFFSET_X,
        5,
      );
    }
  }

  drawPanel(): void {
    const { profile } = GameData;
    this.musicSlider.value = SoundUtil.getMusicVolume() * 100;
    this.soundSlider.value = SoundUtil.getSoundVolume() * 100;
    this.musicChk.selected = profile.hasSettingFlag(Profile.SETTING_MUSIC);
    this.soundChk.selected = profile.hasSettingFlag(Profile.SETTING_SOUND);
    this.hideChk.selected = profile.hasSettingFlag(Profile.SETTING_HIDE_PLAYERS);
    this.checkSliders();
    this.noteView.graphics.clear();
    if (!SoundUtil.isBrowserIOS()) return;
    TextureUtil.drawText(this.noteView.graphics, IOS_NOTE, 0, 0, GameResource.FONT_NAME, 22, onPaper.good);
    this.otherBox.y = 206 + IOS_SHIFT;
  }

  /** A sound that is off has no volume. On an iPhone the page can't set that of the music. */
  checkSliders(): void {
    this.musicSlider.disabled = SoundUtil.isBrowserIOS() || !this.musicChk.selected;
    this.soundSlider.disabled = !this.soundChk.selected;
  }

  private placeButtons(): void {
    const { featureData } = GameData;
    const { giftCodeBtn, kefuBtn, switchBtn, escapeBtn, destroyBtn } = this;
    giftCodeBtn.visible = featureData.isFeatureOpen(GIFT_CODE);
    kefuBtn.visible = ClientConfig.showKefu;
    switchBtn.visible = SDKManager.showSwitchUserBtn();
    escapeBtn.visible = featureData.isFeatureOpen(UNSTUCK);
    destroyBtn.visible = ClientConfig.showKefu || ClientConfig.isZkQgGame();
    this.renameBtn.visible = !ClientConfig.banInput;
    const row: Button[] = [giftCodeBtn, kefuBtn, switchBtn, escapeBtn, destroyBtn].filter(({ visible }) => visible);
    let x = (this.width - row.length * SLOT + SLOT_GAP) / 2;
    for (const button of row) {
      button.x = x;
      x += SLOT;
    }
  }

  private accountSize(account: string): number {
    const limits = { zh_CN: ACCOUNT_LENGTH, zh_TW: ACCOUNT_LENGTH };
    const size = DataUtil.checkStringLength(account, ClientConfig.locale, limits) ? 24 : 20;
    return GameApp.measureTextWidth(account, size, GameResource.FONT_NAME) >= ACCOUNT_WIDTH ? 17 : size;
  }
}
