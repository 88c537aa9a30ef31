import { CdContext, CdView, EffectView, PieRing, RoleBonesView, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { VITALITY } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { chance, clock, Dispatcher, Ease, Image, loader, Stage, stamp, Tween } from '@/engine';
import { CareerType } from '@/model/meta/career/CareerData';
import type { FisherInfo } from '@/model/meta/career/FisherInfo';
import type { FishGround } from '@/model/meta/career/FishGround';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { CAST_COST } from '@/model/service/common/career/FisherService';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { UIUtil } from '@/utils/UIUtil';
import { AbstractFullPopup } from '@/view';
import { FISHERMAN } from '../fisher';
import type layout from './FishGameBaseView.layout';
import { FishShadowView } from './FishShadowView';
import { ReelGame, STEP_MS } from './ReelGame';
import { rodTip } from './rodTip';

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

const REST = 'daijidonghua';
const CAST = 'paogandonghua';
const BITE = 'doudongdonghua';
const PULL = 'doudongdonghua1';
const LIFT = 'tigandonghua';
const MISS = 'miss';

/** Places of the float: on the idle rod, in the water, and where a fish is pulled in. */
const HANGING = { x: 436, y: 694 };
const CAST_TO = { x: 560, y: 800 };
const PULLED_TO = { x: 550, y: 820 };
/** Where a catch ends. */
const BASKET = { x: 96, y: 800 };

const LIFT_AFTER_MS = 1000;
const SHADOW_MS = 2000;

const GLYPHS = 8;
const GLYPH_WIDTH = 30;
/** How the waiting words rise, one after another. */
const WAVE = [4, 8, 12, 16, 20, 24, 20, 16, 12, 8, 4];
const WAVE_STEPS = 45;
const WAVE_STEP_MS = 12;

/** Inside the groove of the force bar. */
const GROOVE = { x: 34, width: 572 };
const ZONE_RIM = 12;

export interface FishGameBaseView extends Named<typeof layout> {}

/**
 * A water with the fisherman on his jetty: the cast, the wait, the struggle with a large fish and the catch. It only shows them.
 * Whoever drives it hears "E_BITE" when a bite was left too long, "E_GAME_OVER" with whether the struggle was won, and "E_AWARD"
 * when the rod is up.
 */
export class FishGameBaseView extends AbstractFullPopup {
  /** A round is under way, from the cast until the rod rests again. */
  isStartFish = false;
  currAction = '';
  /** The picture of what is pulled out of the water. */
  catchSkin = '';
  readonly bonesView = new RoleBonesView();
  /** The struggle, while there is one. */
  reel: ReelGame | null = null;

  private readonly ring = new PieRing({ skin: 'ui/fish/catch_bar.png', ground: 'ui/fish/catch_bar_bg.png', size: 236 });
  private readonly ripple = EffectView.create();
  private readonly spray = EffectView.create();
  /** The large one that pulls at the line. */
  private readonly fighter = EffectView.create();
  private readonly glyphs: Image[] = [];
  private readonly biteMarks: Image[] = [];
  private isWaiting = false;
  private isShowCatch = false;
  private waited = 0;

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
    const { fishGround, timeBg } = this;
    return fishGround.showAdvance && fishGround.isAdvanced && !timeBg.visible;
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
    this.info.currentGroundId = this.fishGround.templateId;
    this.bg.on('loaded', this, () => this.bg.size(720, 1580));
    this.figureView.addChild(this.bonesView).offsetType = 'warriorUpLottery';
    this.bonesView.on('loaded', this, () => this.changeAction(REST, true));
    this.bonesView.skeleton.on('stopped', this, this.onActionEnd);
    this.bonesView.setData(FISHERMAN);
    this.waveView.addChildren(
      this.fighter.setData('fish_blue', true, true, { scale: 1.3 }).pos(50, 22),
      this.ripple.setData('fish_ripple', true, true),
      this.spray.setData('fish_spray', true, true),
    );
    this.fishBarBg.addChild(this.ring);
    this.createWaitText();
    this.createInfo();
    this.bindReel();
    this.timeBg.visible = false;
    this.restFloat();
    for (let i = 0; i < 3; i++) this.addShadow(i / 3);
    this.timerLoop(SHADOW_MS, this, this.addShadow);
    clock.eachFrame(this, this, this.onFrame);
    follow(this, this.fishGround, this.drawPhotoMark);
    this.drawPhotoMark();
    if (this.fishGround.isAdvanced) this.startAdvance();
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

  changeAction(name: string, loop = false): void {
    this.currAction = name;
    this.bonesView.skeleton.play(name, loop);
    if (name === CAST || name === MISS) this.moveFloat(null);
  }

  /** The way out is closed during a round. */
  changeBtnVisible(): void {
    this.closeBtn.visible = !this.isStartFish;
  }

  changeStartBtn(visible: boolean): void {
    this.startBtn.visible = visible;
  }

  /** The line is out. */
  waitBite(): void {
    this.isWaiting = true;
    this.isShowCatch = false;
    this.waited = 0;
    this.onUpdate();
  }

  endWaitBite(): void {
    this.isWaiting = false;
    this.waitView.visible = false;
  }

  /** A large fish pulls at the line. */
  startGame(): void {
    const { info } = this;
    const fish = GameConfig.getFishTemplate(info.currentFishId);
    if (!fish) return;
    this.endWaitBite();
    this.changeAction(BITE);
    this.reel = new ReelGame(fish, info.currentFishCatchTime);
    this.zoneImg.width = GROOVE.width * this.reel.zoneWidth + 2 * ZONE_RIM;
    this.onUpdate();
    this.step();
    this.timerLoop(STEP_MS, this, this.step);
    this.drawReel();
    Tween.from(this.bottomBg, { scaleX: 0, scaleY: 0 }, SpeedUtil.transformTime(400), Ease.backOut);
    TipsView.showEffect('fish_bomb', this.sceneBox, this.floatView.x, this.floatView.y);
    this.wander();
  }

  /** Pulls in whatever hangs on the line. */
  catchFish(): void {
    this.endWaitBite();
    this.endReel();
    this.moveFloat(PULLED_TO, 200);
    this.changeStartBtn(false);
    if (this.currAction !== PULL) this.changeAction(BITE);
    this.timerOnce(LIFT_AFTER_MS, this, this.lift);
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
    this.catchSkin = '';
    this.clearTimer(this, this.lift);
    this.endWaitBite();
    this.endReel();
    this.restFloat();
    this.changeBtnVisible();
    this.onUpdate();
  }

  onUpdate(): void {
    const { info, startBtn, isWaiting } = this;
    const hasBitten = isWaiting && DateUtil.now() >= info.currentFishBiteTime;
    const isOut = info.currentFishBiteTime > 0;
    this.bottomBg.visible = !!this.reel;
    startBtn.skin = `ui/fish/${isOut ? 'btn_catch' : 'btn_start'}.png`;
    startBtn.visible = !this.reel && (isOut ? hasBitten : !this.isStartFish);
    this.drawInfo();
  }

  private onActionEnd(): void {
    const { currAction } = this;
    if (currAction === CAST) {
      this.changeAction(REST, true);
      this.moveFloat(CAST_TO);
    } else if (currAction === BITE) this.changeAction(PULL, true);
    else if (currAction === LIFT) {
      this.changeAction(REST, true);
      this.endGame();
      Dispatcher.dispatch(this, 'E_AWARD');
    } else if (currAction === MISS) {
      this.changeAction(REST, true);
      TipsView.showAlert('提竿太晚，魚跑掉了！');
      this.endGame();
    }
  }

  private lift(): void {
    this.changeAction(LIFT);
    this.moveFloat(null);
    TipsView.showEffect('fish_bomb', this.sceneBox, PULLED_TO.x, PULLED_TO.y);
    if (this.catchSkin) this.throwCatch();
  }

  /** The fish flies out of the water into the basket. */
  private throwCatch(): void {
    const fish = this.sceneBox.addChild(new Image(this.catchSkin));
    fish.anchorX = fish.anchorY = 0.5;
    fish.size(96, 96).pos(PULLED_TO.x, PULLED_TO.y);
    const ms = SpeedUtil.transformTime(760);
    const way = { share: 0 };
    const flight = Tween.to(way, { share: 1 }, ms, Ease.linear, () => fish.destroy());
    flight.update = () => {
      if (fish.destroyed) return;
      const { share } = way;
      const rise = 4 * 330 * share * (1 - share);
      fish.pos(PULLED_TO.x + (BASKET.x - PULLED_TO.x) * share, PULLED_TO.y + (BASKET.y - PULLED_TO.y) * share - rise);
      fish.rotation = 40 - 400 * share;
    };
  }

  private step(): void {
    const outcome = this.reel?.step(DateUtil.now()) ?? null;
    if (outcome === null) return;
    this.clearTimer(this, this.step);
    Dispatcher.dispatch(this, 'E_GAME_OVER', outcome);
  }

  private endReel(): void {
    this.clearTimer(this, this.step);
    Tween.clearAll(this.floatView);
    this.reel = null;
    this.bottomBg.visible = false;
  }

  private bindReel(): void {
    const { playBtn, hintBox } = this;
    const hold = (isAdd: boolean) => {
      if (this.reel) this.reel.isAdd = isAdd;
    };
    playBtn.on('mousedown', this, () => {
      stamp(playBtn);
      hold(true);
    });
    playBtn.on('mouseout', this, () => hold(false));
    Stage.root.on('mouseup', this, () => hold(false));
    writeIn(hintBox, '控制魚鉤停在<#g>綠色區域<#n>積累進度', { size: 24, on: 'dark', align: 'center' });
  }

  private restFloat(): void {
    this.moveFloat(HANGING);
  }

  /** Null: the float is in the air with the rod. */
  private moveFloat(place: { x: number; y: number } | null, ms = 0): void {
    const { floatView } = this;
    Tween.clearAll(floatView);
    floatView.visible = !!place;
    if (!place) return;
    if (ms) Tween.to(floatView, place, SpeedUtil.transformTime(ms), Ease.linear);
    else floatView.pos(place.x, place.y);
  }

  /** The fish tears the float about as long as it fights. */
  private wander(): void {
    const place = { x: 470 + 170 * chance(), y: 750 + 120 * chance() };
    const [ms, pause] = [400 + 200 * chance(), 600 + 400 * chance()].map((time) => SpeedUtil.transformTime(time));
    Tween.to(this.floatView, place, ms, Ease.linear, () => this.reel && this.wander(), pause);
  }

  private readonly onFrame = (ms: number) => {
    this.drawLine();
    if (this.isWaiting) this.drawWait(ms);
    if (this.reel) this.drawReel();
  };

  private drawLine(): void {
    const { lineView, floatView, floatImg, bonesView, currAction, isStartFish, info } = this;
    const tip = bonesView.skeleton.templet && rodTip[currAction]?.(bonesView.skeleton.index);
    const isBitten = info.currentFishBiteTime > 0 && DateUtil.now() > info.currentFishBiteTime;
    const isPulled = currAction === BITE || currAction === PULL;
    lineView.visible = !!tip && floatView.visible;
    this.ripple.visible = isStartFish;
    this.spray.visible = isStartFish && (isPulled || isBitten);
    this.fighter.visible = !!this.reel;
    // A bite draws it under.
    floatImg.y = -46 + (this.spray.visible ? 16 + 8 * Math.sin(clock.now / 60) : 3 * Math.sin(clock.now / 500));
    if (!tip || !lineView.visible) return;
    const [dx, dy] = [floatView.x - tip.x, floatView.y + floatImg.y + 6 - tip.y];
    lineView.pos(tip.x, tip.y);
    lineView.scaleX = Math.hypot(dx, dy) / 64;
    lineView.rotation = (Math.atan2(dy, dx) * 180) / Math.PI;
  }

  private addShadow(head = 0): void {
    const direction = chance() < 0.5 ? 1 : -1;
    const x = (direction === 1 ? 800 - 50 * chance() : -80 + 50 * chance()) - direction * head * 600;
    const effect = this.timeBg.visible ? 'fish_purple' : 'fish_blue';
    FishShadowView.createFish(this.shadowView, x, 690 + 500 * chance(), effect, direction);
  }

  private createWaitText(): void {
    const { waitView, glyphs, biteMarks } = this;
    for (let i = 0; i < GLYPHS; i++) {
      glyphs.push(waitView.addChild(new Image(`ui/fish/wait_text_${Math.min(i, 5)}.png`)));
      glyphs[i].x = -110 + i * GLYPH_WIDTH;
    }
    for (const [i, x, y] of [
      [1, -104, -150],
      [2, 54, -160],
    ]) {
      const mark = waitView.addChild(new Image(`ui/fish/fish_catch_${i}.png`));
      mark.anchorX = mark.anchorY = 0.5;
      biteMarks.push(mark.pos(x, y));
    }
    waitView.visible = false;
  }

  private drawWait(ms: number): void {
    const { info, glyphs, biteMarks } = this;
    const now = DateUtil.now();
    if (now >= info.currentFishBiteLoseTime) {
      Dispatcher.dispatch(this, 'E_BITE');
      return;
    }
    const hasBitten = now >= info.currentFishBiteTime;
    this.waitView.visible = true;
    for (const glyph of glyphs) glyph.visible = !hasBitten;
    for (const mark of biteMarks) mark.visible = hasBitten;
    if (hasBitten) {
      if (!this.isShowCatch) this.showBite();
      return;
    }
    this.waited += ms;
    const step = Math.floor(this.waited / WAVE_STEP_MS) % WAVE_STEPS;
    glyphs.forEach((glyph, i) => {
      glyph.y = -160 - (WAVE[step - 6 * i] ?? 0);
    });
  }

  private showBite(): void {
    this.isShowCatch = true;
    this.onUpdate();
    stamp(this.startBtn);
    const ms = SpeedUtil.transformTime(200);
    for (const mark of this.biteMarks) Tween.from(mark, { scaleX: 0, scaleY: 0 }, ms, Ease.backOut);
  }

  private drawReel(): void {
    const { reel, ring, hookImg, zoneImg, restBar } = this;
    if (!reel) return;
    const placeOf = (share: number) => Math.round(GROOVE.x + GROOVE.width * share);
    zoneImg.x = placeOf(reel.forceGreenBarPre) - ZONE_RIM;
    hookImg.x = placeOf(reel.currForceBar) - hookImg.width / 2;
    if (Math.abs(ring.share - reel.currFishBar) > 0.004) ring.share = reel.currFishBar;
    restBar.value = Math.round(reel.timeLeft(DateUtil.now()) * 200) / 200;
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
    this.changeBg('fish_game_high_bg.jpg');
    this.timeBg.visible = true;
    DateUtil.onTimer(this, this.onAdvanceTime);
    this.onAdvanceTime();
  }

  private onAdvanceTime(): void {
    const left = this.fishGround.advancedEndTime - DateUtil.now();
    if (left > 0) {
      const time = DateUtil.formatTime(left, '{{D}天}{hh}:{mm}:{ss}');
      const text = GameResource.fill('龍魚仙境剩餘時間：<#g>{0}<#n>', time);
      writeIn(this.timeBox, text, { size: 22, on: 'dark', align: 'center' });
      return;
    }
    this.endAdvance();
  }

  protected endAdvance(): void {
    DateUtil.offTimer(this, this.onAdvanceTime);
    this.timeBg.visible = false;
    this.changeBg('fish_game_bg.jpg');
  }

  private changeBg(name: string): void {
    this.bg.skin = AssetsUtil.getUIBgUrl(name);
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
