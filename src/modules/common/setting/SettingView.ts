import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { CommonHeadView } from '@/component/warrior/CommonHeadView';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { type Button, measureTextWidth, Rect } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Profile } from '@/model/meta/profile/Profile';
import { SDKManager } from '@/platform/SDKManager';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { GIFT_CODE, UNSTUCK } from './features';
import type layout from './SettingView.layout';
import { writeLine } from './writeLine';

const SLOT = 100;
const SLOT_GAP = 12;

const TEXT_X = 168;
const LINE_Y = { name: 41, level: 83, clan: 125, account: 167 };
const BUTTON_GAP = 4;
const ACCOUNT_COLOR = '#3D6D59';
const ACCOUNT_LENGTH = 18;
const ACCOUNT_WIDTH = 272;
/** Of a longer account only the beginning shows; the button copies all of it. */
const ACCOUNT_ROOM = 300;

/** A finger needs more than the box. */
const CHECK_AREA = new Rect(-20, -16, 190, 64);
/** Room for the note below the sliders. */
const IOS_SHIFT = 26;

export interface SettingView extends Named<typeof layout> {}

/** The player's own corner: his card, sound, and the ways out. */
export class SettingView extends AbstractPopup {
  private readonly head = new CommonHeadView(136, 94);

  override createChildren(): void {
    super.createChildren();
    this.cardView.addChild(this.head).pos(16, 8);
    for (const slider of [this.musicHS, this.soundHS]) slider.on('mousedown', null, (e) => e.stopPropagation());
    for (const check of [this.musicChk, this.soundChk, this.hidePlayerChk]) check.hitArea = CHECK_AREA;
    GameData.profile.onUpdate(this, this.drawShow);
    GameData.featureData.getFeature(FeatureId.SETTINGS).onUpdate(this, this.drawShow);
    this.versionLabel.text = `版本 ${ClientConfig.version}`;
    this.placeButtons();
    this.drawPanel();
    this.drawShow();
  }

  /** The card: who the player is. */
  drawShow(): void {
    const { profile, clanData, featureData } = GameData;
    const { graphics } = this.textView;
    const write = (y: number, pattern: string, value = '') =>
      TEXT_X + writeLine(graphics, GameResource.fill(pattern, TextUtil.escape(value)), TEXT_X, y);
    graphics.clear();
    this.head.setData(profile.getBodyAssets(), profile.avatar, profile.avatarBox);
    placeAfter(this.renameBtn, write(LINE_Y.name, '暱稱：<#DF770F>{0}<#n>', profile.name), LINE_Y.name);
    write(LINE_Y.level, '等級：<#3D6D59>{0}<#n>', GameUtil.getShowLevel(profile.level));
    write(LINE_Y.clan, '仙盟：<#3D6D59>{0}<#n>', clanData.clan?.name ?? '暫無仙盟');
    this.drawAccount(write(LINE_Y.account, '帳號：'));

    const tip = this.avatarBtnTip.graphics;
    tip.clear();
    if ([FeatureId.AVATARS, FeatureId.AVATAR_FRAMES].some((id) => featureData.getFeature(id).displayTipNum > 0)) {
      TextureUtil.drawTipAlert(tip, this.avatarBtn.width + TextureUtil.TIP_ICON_BUTTON_OFFSET_X);
    }
  }

  /** A sound that is off has no volume. On an iPhone the page can't set that of the music. */
  checkSliders(): void {
    this.musicHS.disabled = SoundUtil.isBrowserIOS() || !this.musicChk.selected;
    this.soundHS.disabled = !this.soundChk.selected;
  }

  private drawAccount(x: number): void {
    const { account } = GameData.profile;
    const limits = { zh_CN: ACCOUNT_LENGTH, zh_TW: ACCOUNT_LENGTH };
    const usual = DataUtil.checkStringLength(account, ClientConfig.locale, limits) ? 24 : 20;
    const size = measureTextWidth(account, usual, 'body') >= ACCOUNT_WIDTH ? 17 : usual;
    let text = account;
    for (let length = account.length; measureTextWidth(text, size, 'body') > ACCOUNT_ROOM; length--) {
      text = GameResource.getShortStr(account, length);
    }
    const style = { font: 'body', size, color: ACCOUNT_COLOR, valign: 'middle' } as const;
    this.textView.graphics.fillText(text, x, LINE_Y.account, style);
    placeAfter(this.copyBtn, x + measureTextWidth(text, size, 'body'), LINE_Y.account);
  }

  private drawPanel(): void {
    const { profile } = GameData;
    this.musicHS.value = SoundUtil.getMusicVolume() * 100;
    this.soundHS.value = SoundUtil.getSoundVolume() * 100;
    this.musicChk.selected = profile.hasSettingFlag(Profile.SETTING_MUSIC);
    this.soundChk.selected = profile.hasSettingFlag(Profile.SETTING_SOUND);
    this.hidePlayerChk.selected = profile.hasSettingFlag(Profile.SETTING_HIDE_PLAYERS);
    this.checkSliders();
    if (!SoundUtil.isBrowserIOS()) return;
    this.iosNote.visible = true;
    this.soundBox.height += IOS_SHIFT;
    this.otherBox.y += IOS_SHIFT;
    this.otherBox.height -= IOS_SHIFT / 2;
  }

  private placeButtons(): void {
    const { featureData } = GameData;
    const { exchangeBtn, callBtn, changeBtn, escapeBtn, destroyBtn } = this;
    exchangeBtn.visible = featureData.isFeatureOpen(GIFT_CODE);
    callBtn.visible = ClientConfig.showKefu;
    changeBtn.visible = SDKManager.showSwitchUserBtn();
    escapeBtn.visible = featureData.isFeatureOpen(UNSTUCK);
    destroyBtn.visible = ClientConfig.showKefu || ClientConfig.isZkQgGame();
    this.renameBtn.visible = !ClientConfig.banInput;
    // One platform lays a button of its own where ours would stand.
    const hasSlot = (button: Button) => button.visible || (button === callBtn && ClientConfig.isTTMiniGame());
    const row = [exchangeBtn, callBtn, changeBtn, escapeBtn, destroyBtn].filter(hasSlot);
    const left = (this.width - row.length * SLOT + SLOT_GAP) / 2;
    for (const [i, button] of row.entries()) button.x = left + i * SLOT;
  }
}

function placeAfter(button: Button, textEnd: number, y: number): void {
  button.pos(Math.round(textEnd) + BUTTON_GAP, y - button.height / 2);
}
