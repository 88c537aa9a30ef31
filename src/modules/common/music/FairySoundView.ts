import { Stamp, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { isSettled } from '@/core/mvc';
import { Ease, type RichText, type SoundChannel, Stage, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SoundUtil } from '@/media/SoundUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { ItemPath } from '@/model/meta/item/ItemPath';
import { FairySound } from '@/model/meta/profile/FairySound';
import type { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { FairySoundTab } from './FairySoundTab';
import type layout from './FairySoundView.layout';

/** How far the music has come with each of the game's ticks. */
const TICK_MS = 40;
const FILL_MS = 1000;
const NAME_ROOM = 54;
const COVER = { width: 720, height: 660 };

export interface FairySoundView extends Named<typeof layout> {}

/** The music that the player collects, and a player for it. Raises "E_FAIRY_SOUND_FINISHED" with a piece that was heard to its end. */
export class FairySoundView extends AbstractFullPopup {
  /** The chosen piece. */
  current: FairySound | null = null;
  /** How long music has played since the screen opened; ms. */
  totalTime = 0;

  private simpleData: ProfileSimpleData | null = null;
  private channel: SoundChannel | null = null;
  /** Where the piece is; ms. */
  private position = 0;
  /** When it began to play; 0: it rests. */
  private startTime = 0;
  /** The player holds the knob, and has held it during this piece: that is no hearing to the end. */
  private pressed = false;
  private dragging = false;
  private readonly stamp = new Stamp();
  private desc: RichText | null = null;

  override createChildren(): void {
    super.createChildren();
    const { soundSlider, descPanel } = this;
    SoundUtil.stopMusic();
    this.tabList.itemRender = FairySoundTab;
    this.inUseBox.addChild(this.stamp);
    this.nameBox.visible = this.pauseBtn.visible = false;
    this.desc = descPanel.addChild(TextUtil.createHtmlDivElement(23, true, onPaper.text));
    Object.assign(this.desc.style, { width: descPanel.width, leading: 8 });
    soundSlider.max = soundSlider.width;
    soundSlider.on('mousedown', this, this.onProgressDown);
    Stage.root.on('mouseup', this, this.onProgressClick);
    this.pauseBtn.clickHandler = () => this.onStop();
  }

  /** The cover fills its frame, however high that is. */
  override layout(): void {
    super.layout();
    const { coverPanel, coverImg } = this;
    const width = (coverPanel.height * COVER.width) / COVER.height;
    coverImg.size(width, coverPanel.height).x = (coverPanel.width - width) / 2;
  }

  setData(simpleData: ProfileSimpleData): void {
    this.simpleData = simpleData;
    simpleData.on('FAIRY_SOUND_UPDATE', this, this.draw).onUpdate(this, this.draw);
    this.tabList.array = sortTabList(simpleData.fairySoundList.filter(isListed));
    this.draw();
  }

  selectedTab(sound: FairySound): void {
    const isChange = !!this.current;
    this.current = sound;
    this.dragging = false;
    this.position = 0;
    this.soundSlider.value = 0;
    if (isChange) this.onStop();
    this.channel = null;
    this.draw();
  }

  draw(): void {
    const { current, simpleData } = this;
    if (!current || !simpleData) return;
    const template = current.getTemplate();
    const isReady = current.hasFlag(FairySound.FLAG_READY | FairySound.FLAG_HIDDEN_READY);
    const isInInn = isSettled(current.hasFlag(FairySound.FLAG_IN_INN));
    const isOwn = current.hasFlag(FairySound.FLAG_ACTIVATED);
    this.coverImg.skin = AssetsUtil.getFairySoundUrl(`${template.icon}.png`);
    this.drawProgress(simpleData.fairySoundActivateds.length, simpleData.getSumProgress());
    this.activeBtn.visible = isReady;
    showRedDot(this.activeBtn, current.hasFlag(FairySound.FLAG_READY));
    this.useBtn.visible = !isInInn && isOwn;
    this.stamp.show(isInInn ? '客棧播放中' : '');
    const hint = isReady ? '啟動後可將該音樂設定為客棧背景音樂' : isOwn ? '' : '還沒有這首的曲譜';
    writeIn(this.hintBox, hint, { size: 20, color: onPaper.soft, align: 'center' });
    this.countLabel.text = GameResource.fill('已完整播放{0}次', current.listenedCount);
    this.drawDesc(current.templateId);
  }

  onStart(): void {
    const { current, soundSlider } = this;
    const music = current?.getTemplate().getSoundTemplate();
    if (!music || this.startTime) return;
    if (soundSlider.value >= soundSlider.max) this.position = soundSlider.value = 0;
    this.startTime = DateUtil.now();
    this.playBtn.visible = false;
    this.pauseBtn.visible = true;
    this.channel = SoundUtil.playMusic(music.url, false, this.position / 1000);
    DateUtil.onFrame(this, this.onTimer);
    Stage.root.on('blur', this, this.onStop);
    this.drawName('{0} - 播放中…');
  }

  onStop(): void {
    const { soundSlider, startTime } = this;
    this.playBtn.visible = true;
    this.pauseBtn.visible = false;
    DateUtil.offFrame(this, this.onTimer);
    Stage.root.off('blur', this, this.onStop);
    this.drawName('{0} - 已暫停');
    if (!startTime) return;
    SoundUtil.stopMusic();
    this.totalTime += DateUtil.now() - startTime;
    this.startTime = 0;
    if (!this.dragging && Math.ceil(soundSlider.value) >= soundSlider.max) {
      this.event('E_FAIRY_SOUND_FINISHED', this.current);
    }
  }

  private onTimer(): void {
    const { soundSlider } = this;
    const duration = (this.channel?.duration ?? 0) * 1000;
    if (duration <= 0) return;
    soundSlider.value = Math.min(1, this.position / duration) * soundSlider.max;
    if (this.position > duration) this.onStop();
    else this.position += TICK_MS;
  }

  private onProgressDown(): void {
    DateUtil.offFrame(this, this.onTimer);
    this.pressed = this.dragging = true;
  }

  /** The knob is let go, wherever that happens on the stage. */
  private onProgressClick(): void {
    const { soundSlider, channel } = this;
    if (!this.pressed) return;
    this.pressed = false;
    const duration = (channel?.duration ?? 0) * 1000;
    if (channel && duration > 0) {
      this.position = (soundSlider.value / soundSlider.max) * duration;
      if (soundSlider.value <= 0) this.dragging = false;
      if (this.startTime) this.playFromHere();
    }
    if (this.startTime) DateUtil.onFrame(this, this.onTimer);
  }

  private playFromHere(): void {
    const music = this.current!.getTemplate().getSoundTemplate()!;
    SoundUtil.stopMusic();
    this.channel = SoundUtil.playMusic(music.url, false, this.position / 1000);
  }

  private drawName(pattern: string): void {
    const { nameBox, nameLabel, nameBg } = this;
    nameLabel.text = GameResource.fill(pattern, this.current?.getTemplate().name ?? '');
    nameBg.width = nameLabel.width + NAME_ROOM;
    nameBox.visible = true;
  }

  private drawProgress(had: number, all: number): void {
    const { sumBar } = this;
    sumBar.label = `${had}/${all}`;
    Tween.to(sumBar, { value: all ? Math.min(1, had / all) : 0 }, SpeedUtil.transformTime(FILL_MS), Ease.sineInOut);
  }

  private drawDesc(itemId: number): void {
    const { desc, descPanel, pathBox } = this;
    const item = GameConfig.getItemTemplate(itemId);
    const [path] = ItemPath.createList(item?.path ?? []);
    desc!.innerHTML = TextUtil.parse(item ? GameData.itemData.getDesc(item) : '', null, TextUtil.colorBrightMap);
    descPanel.scrollTo(0, 0);
    pathBox.visible = !!path;
    const text = path?.isShop ? '在<#o>{0}<#n>購得' : '完成<#o>{0}<#n>獲得';
    writeIn(pathBox, GameResource.fill(text, path?.getName() ?? ''), { size: 22, align: 'center' });
  }
}

/** Some pieces are only for those who have them. */
const isListed = (sound: FairySound) =>
  sound.getTemplate().hide <= 0 || sound.hasFlag(FairySound.FLAG_HIDDEN_READY | FairySound.FLAG_ACTIVATED);

/** What can be activated first, then what is. */
function sortTabList(sounds: FairySound[]): FairySound[] {
  const rank = (sound: FairySound) =>
    Number(sound.hasFlag(FairySound.FLAG_READY)) * 2 + Number(sound.hasFlag(FairySound.FLAG_ACTIVATED));
  return sounds.sort((a, b) => rank(b) - rank(a) || a.templateId - b.templateId);
}
