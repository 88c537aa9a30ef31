import { CdContext, CdView, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { VITALITY } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { chance, clock, Dispatcher, loader, stamp } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { UIUtil } from '@/media/UIUtil';
import { CareerType } from '@/model/meta/career/CareerData';
import type { FisherInfo } from '@/model/meta/career/FisherInfo';
import type { FishGround } from '@/model/meta/career/FishGround';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { CAST_COST } from '@/model/service/common/career/FisherService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { AnglerView } from './AnglerView';
import { BiteView } from './BiteView';
import type layout from './FishGameBaseView.layout';
import { FishShadowView } from './FishShadowView';
import { StruggleView } from './StruggleView';
import { WonderView } from './WonderView';

/** What a cast costs. */
export interface CastCost {
  /** The counter, and the item that refills it. */
  cd: number;
  item: number;
  num: number;
  /** Stands before what is left. */
  label: string;
  /** For who has too little. */
  short: string;
}

const SHADOW_MS = 2000;

export interface FishGameBaseView extends Named<typeof layout> {}

/**
 * A water and its rounds: the cast, the wait, the struggle with a large fish and the catch. It only shows them. Whoever drives it
 * hears "E_BITE" when a bite was left too long, "E_GAME_OVER" with whether the struggle was won, and "E_AWARD" when the rod is up.
 */
export class FishGameBaseView extends AbstractFullPopup {
  /** A round is under way, from the cast until the rod rests again. */
  isStartFish = false;
  readonly angler = new AnglerView();
  readonly struggle = new StruggleView();
  wonder!: WonderView;
  private readonly bite = new BiteView();

  constructor(readonly fishGround: FishGround) {
    super();
  }

  /** Null: casts are free. */
  get cost(): CastCost | null {
    const num = ConstantTemplate.getIntValue(CAST_COST);
    const label = GameResource.fill('活力（每竿{0}）：', num);
    return { cd: CounterId.VITALITY, item: VITALITY, num, label, short: '活力不足' };
  }

  /** 龍魚仙境 has begun with a catch, and waits to be announced. */
  get isShowAdvance(): boolean {
    const { fishGround, wonder } = this;
    return fishGround.showAdvance && fishGround.isAdvanced && !wonder.visible;
  }

  /** The picture of the water on usual days. */
  protected get water(): string {
    return 'fish_game_bg.jpg';
  }

  /** The picture that announces 龍魚仙境. */
  protected get advanceTitle(): string {
    return 'fish_high';
  }

  protected get info(): FisherInfo {
    return GameData.careerData.fisherInfo;
  }

  override createChildren(): void {
    super.createChildren();
    const { fishGround, angler, bite, struggle } = this;
    this.info.currentGroundId = fishGround.templateId;
    this.bg.on('loaded', this, () => this.bg.size(720, 1580));
    this.bg.skin = AssetsUtil.getUIBgUrl(this.water);
    this.sceneBox.addChildren(angler, bite.pos(556, 860));
    this.addChildAt(struggle, this.getChildIndex(this.startBtn));
    this.wonder = this.addChild(new WonderView(fishGround, () => this.endAdvance()));
    angler.on('E_LIFTED', this, this.onLifted);
    angler.on('E_MISSED', this, this.onMissed);
    bite.on('E_BITTEN', this, this.onBitten);
    this.createInfo();
    for (let i = 0; i < 3; i++) this.addShadow(i / 3);
    this.timerLoop(SHADOW_MS, this, this.addShadow);
    clock.eachFrame(this, this, this.onFrame);
    follow(this, fishGround, this.drawPhotoMark);
    this.drawPhotoMark();
    if (fishGround.isAdvanced) this.startAdvance();
    this.setData(this.info);
  }

  setData(info: FisherInfo | null): void {
    follow(this, info, this.onUpdate);
    if (info) this.onUpdate();
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    this.setData(null);
    this.fishGround.eventBuyFish = 0;
    this.fishGround.showAdvance = false;
    super.destroy(destroyChildren);
    this.info.resetCurrentFishInfo();
  }

  /** Who has thrown his line stays until it is in again. */
  override onClose(e?: { stopPropagation?(): void }): void {
    if (!this.isStartFish) super.onClose(e);
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  cast(): void {
    this.isStartFish = true;
    this.angler.cast();
    this.changeBtnVisible();
    this.onUpdate();
  }

  changeStartBtn(visible: boolean): void {
    this.startBtn.visible = visible;
  }

  /** The line is out. */
  waitBite(): void {
    this.bite.start();
    this.onUpdate();
  }

  endWaitBite(): void {
    this.bite.stop();
  }

  /** A large fish pulls at the line. */
  startGame(): void {
    const { currentFishId, currentFishCatchTime } = this.info;
    const fish = GameConfig.getFishTemplate(currentFishId);
    if (!fish) return;
    this.bite.stop();
    this.angler.fight();
    this.struggle.start(fish, currentFishCatchTime);
    this.onUpdate();
  }

  /** Pulls in whatever hangs on the line: a fish by its picture, or nothing. */
  catchFish(skin = ''): void {
    this.bite.stop();
    this.struggle.stop();
    this.angler.pullIn(skin);
    this.changeStartBtn(false);
  }

  /** Announces 龍魚仙境, if that is due. */
  checkAdvanceEvent(): void {
    if (!this.isShowAdvance) return;
    this.fishGround.showAdvance = false;
    this.showTweenTextEffect();
    this.timerOnce(SpeedUtil.transformTime(900), this, this.startAdvance);
  }

  /** The round is over, however it went. */
  endGame(): void {
    this.isStartFish = false;
    this.bite.stop();
    this.struggle.stop();
    this.angler.rest();
    this.changeBtnVisible();
    this.onUpdate();
  }

  onUpdate(): void {
    const { info, startBtn, bite, struggle } = this;
    const hasBitten = bite.isWaiting && DateUtil.now() >= info.currentFishBiteTime;
    const isOut = info.currentFishBiteTime > 0;
    startBtn.skin = `ui/fish/${isOut ? 'btn_catch' : 'btn_start'}.png`;
    // A bite doesn't wait.
    startBtn.pays = !isOut;
    startBtn.visible = !struggle.reel && (isOut ? hasBitten : !this.isStartFish);
    this.drawInfo();
  }

  /** The way out is closed during a round. */
  private changeBtnVisible(): void {
    this.closeBtn.visible = !this.isStartFish;
  }

  private onBitten(): void {
    this.onUpdate();
    stamp(this.startBtn);
  }

  private onLifted(): void {
    this.endGame();
    Dispatcher.dispatch(this, 'E_AWARD');
  }

  private onMissed(): void {
    TipsView.showAlert('提竿太晚，魚跑掉了！');
    this.endGame();
  }

  private readonly onFrame = (ms: number) => {
    const { currentFishBiteTime } = this.info;
    this.angler.draw(this.isStartFish, currentFishBiteTime > 0 && DateUtil.now() > currentFishBiteTime);
    this.bite.draw(ms);
    this.struggle.draw();
  };

  private addShadow(head = 0): void {
    const direction = chance() < 0.5 ? 1 : -1;
    const x = (direction === 1 ? 800 - 50 * chance() : -80 + 50 * chance()) - direction * head * 600;
    const effect = this.wonder.visible ? 'fish_purple' : 'fish_blue';
    FishShadowView.createFish(this.shadowView, x, 690 + 500 * chance(), effect, direction);
  }

  private showTweenTextEffect(): void {
    const style = {
      bg: AssetsUtil.getUIBgUrl('text_effect_bg.png'),
      text: AssetsUtil.getTextEffectUrl(this.advanceTitle),
    };
    const show = () =>
      TipsView.showScrollTextEffect(this.width / 2, this.height / 2 - 300, { ...style, stayDuration: 1000 }, this);
    const missing = Object.values(style).filter((url) => !loader.getRes(url));
    if (missing.length) loader.load(missing, () => this.destroyed || show());
    else show();
  }

  protected startAdvance(): void {
    this.bg.skin = AssetsUtil.getUIBgUrl('fish_game_high_bg.jpg');
    this.wonder.start();
  }

  protected endAdvance(): void {
    this.bg.skin = AssetsUtil.getUIBgUrl(this.water);
  }

  private createInfo(): void {
    this.groundLabel.text = this.fishGround.getTemplate().name;
    const { cost } = this;
    if (!cost) return;
    const context = new CdContext({
      cd: GameData.profile.getCd(cost.cd),
      desc: cost.label,
      showMax: false,
      itemTemplateId: cost.item,
      iconTex: UIUtil.getSmallItemUrl(cost.item),
      fontColor: onDark.text,
      cdFontColor: onDark.number,
    });
    this.vitalityBox.addChild(new CdView(context));
  }

  private drawInfo(): void {
    const { level } = this.fishGround.getTemplate();
    const own = GameData.careerData.getCareerByType(CareerType.FISHER)!.level;
    const tag = own >= level ? '<#g>' : '<#r>';
    const text = GameResource.fill('推薦釣魚等級：{0}級{2}（當前{1}級）<#n>', level, own, tag);
    writeIn(this.levelBox, text, { size: 21, on: 'dark' });
  }

  private drawPhotoMark(): void {
    const canActivate = this.fishGround.canActivate();
    showRedDot(this.photoBtn, canActivate);
    this.newImg.visible = !canActivate && this.fishGround.hasNewPhoto;
  }
}
