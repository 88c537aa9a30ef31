import { CdContext, CdView, StartCountDown, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ink, onDark, onPaper } from '@/component/layout/tokens';
import { RisingTips } from '@/component/message/RisingTips';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { HUNTER_COIN } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import {
  chance,
  clock,
  Dispatcher,
  drawPicture,
  Ease,
  Image,
  Point,
  type PointerEvt,
  Sprite,
  Stage,
  Tween,
} from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { UIUtil } from '@/media/UIUtil';
import { HuntArrow, type HuntPrey } from '@/model/meta/career/Hunt';
import { HuntBow } from '@/model/meta/career/HuntBow';
import type { HunterInfo } from '@/model/meta/career/HunterInfo';
import type { HuntGround } from '@/model/meta/career/HuntGround';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { HunterGameArrowView } from './HunterGameArrowView';
import { HunterGameBowView } from './HunterGameBowView';
import { HunterGamePreyView } from './HunterGamePreyView';
import type layout from './HunterGameView.layout';
import { HuntHeadView, HuntHeadViewWithNum } from './HuntHeadView';
import { aimAt, struckFirst, walk } from './huntMotion';

export interface HunterGameView extends Named<typeof layout> {}

/** What a hunt costs: the counter, its item, and how much. */
const common = { cd: CounterId.VITALITY, item: 10300018, cost: () => ConstantTemplate.getIntValue(6304) };
const contest = { cd: CounterId.HUNT_CONTEST, item: 10300023, cost: () => 1 };

const DARKNESS = 0.7;

/** The bow before the point about which it turns: the middle of its picture, and the ends of its string. */
const BOW_Y = -96;
const TIP = { x: 146, y: -32 };
/** How far a finger draws the string. */
const PULL = 44;

/** From here on, above the foot of the stage, a demon shows that it is about to get through; here it does. */
const [WARNING, THROUGH] = [420, 220];
/** They come out of the wood at both corners of the field, which ends so far above the foot of the stage. */
const [CORNER, FIELD] = [150, 1130];
const APPEAR_MS = 300;
const ARROW_ROOM = 60;

const HEAD = 66;
const MOST_COINS = 60;
const COINS_EACH = 5;

/** An arrow has struck a prey. */
export interface Hit {
  arrowId: number;
  preyId: number;
}

/**
 * A hunting ground: demons cross it, and the hunter at its foot keeps them off. It shows what the server decides, and raises
 * "E_HUNT" for a shot, "E_HIT", "E_MISS" and "E_ATTACK" for what comes of it, "E_REFRESH" when the count is over and "E_END"
 * when there is nothing more to do.
 */
export class HunterGameView extends AbstractFullPopup {
  static readonly LEFT = -1;

  /** A hunt runs. */
  isOpen = false;
  /** What the last hunt has brought is told first. */
  isTelling = false;
  hunterInfo!: HunterInfo;

  readonly preyList: HunterGamePreyView[] = [];
  private readonly arrowList: HunterGameArrowView[] = [];
  /** Tells who has got through, and ends with the hunt. */
  private readonly fled = new RisingTips();
  private readonly count = new StartCountDown();
  private readonly openImg = new Image(AssetsUtil.getTextEffectUrl('hunt_open'));
  private readonly strings = new Sprite();
  private readonly loaded = new Sprite();
  private readonly bowImg = new Image();
  /** From the tap on which the player pays until the first demons come. */
  private isStarting = false;
  private isEnding = false;
  private isAiming = false;
  private lastHitTime = 0;
  private shownBow = 0;

  constructor(readonly huntGround: HuntGround) {
    super();
  }

  /** Where the bow in hand stands in the hunter's list, whose order may change at any time. */
  private get bowIndex(): number {
    const { bowList, currentBow } = this.hunterInfo;
    return bowList.findIndex(({ templateId }) => templateId === currentBow);
  }

  /** In flight. */
  get arrowCount(): number {
    return this.arrowList.length;
  }

  private get isContest(): boolean {
    return this.huntGround.getTemplate().isContest();
  }

  override createChildren(): void {
    super.createChildren();
    const { isContest, countView, count, openImg, bowView, strings, loaded, bowImg } = this;
    GameData.careerData.hunterInfo.currGround = this.huntGround.templateId;
    if (isContest) this.bg.skin = AssetsUtil.getUIBgUrl('hunt_contest_bg.jpg');
    this.coinImg.skin = AssetsUtil.getItemUrl(HUNTER_COIN);
    openImg.anchorX = openImg.anchorY = 0.5;
    countView.addChildren(openImg.pos(0, -190), count);
    countView.mouseEnabled = false;
    openImg.visible = false;
    bowView.addChildren(strings, loaded, bowImg.pos(-160, BOW_Y - 85));
    this.killList.itemRender = HuntHeadViewWithNum;
    this.headList.itemRender = HuntHeadView;
    this.bowList.itemRender = this.bowBar.itemRender = HunterGameBowView;
    this.comboLayer.addChild(this.fled).mouseEnabled = false;
    this.createPanel();
    this.fieldBox.on('mousedown', this, this.aim);
    Stage.root.on('mouseup', this, this.release);
    clock.eachFrame(this, this, this.onFrame);
  }

  override layout(): void {
    super.layout();
    this.countView.pos(ClientConfig.width / 2, ClientConfig.height / 2);
    const { graphics } = this.maskBox;
    graphics.clear();
    graphics.drawRect(0, 0, ClientConfig.width, ClientConfig.height, ink[900], null, 0, DARKNESS);
  }

  /** Whoever has paid for a hunt waits for its first demons. */
  override onClose(): void {
    if (!this.isStarting) Dispatcher.dispatch(this, 'E_EXIT');
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  setData(info: HunterInfo): void {
    this.hunterInfo = info;
    follow(this, info, this.draw);
    info.on('E_COMBO', this, this.showCombo);
    this.draw();
    this.init();
  }

  /** What a hunt begins with. */
  init(): void {
    const { hunterInfo, isContest, bowList, bowBar, killList } = this;
    const { preyInfoList, bowList: bows, currentBow } = hunterInfo;
    killList.array = [...preyInfoList];
    const inHand = bows.filter(({ templateId }) => templateId === currentBow);
    bowList.array = isContest ? inHand.map(({ templateId }) => HuntBow.lent(templateId)) : [...bows];
    bowList.width = bowList.array.length * bowList.cellWidth - bowList.spaceX;
    bowBar.array = [...bows];
    this.updateBow();
  }

  draw(): void {
    const { hunterInfo: info } = this;
    const isRunning = info.huntFinishTime > 0 && info.huntFinishTime >= DateUtil.now();
    if (isRunning && !this.isOpen) this.open();
    const { isOpen, isStarting } = this;
    this.maskBox.visible = !isOpen && !isStarting && !this.isTelling;
    this.closeBtn.visible = !isStarting;
    for (const box of [this.timeBox, this.coinBox, this.killList, this.arrowBox]) box.visible = isOpen;
    for (const way of [this.leftBtn, this.rightBtn, this.bowBar]) way.visible = isOpen && !this.isContest;
    this.arrowLabel.text = GameResource.fill('箭 {0}', info.arrowNum);
    this.drawAward();
  }

  drawAward(): void {
    this.coinLabel.text = String(this.hunterInfo.currentRes);
  }

  /** The time left, each second. */
  onTimer(): void {
    const left = this.hunterInfo.huntFinishTime - DateUtil.now();
    this.timeLabel.text = String(Math.max(0, Math.floor(left / 1000)));
    if (left <= 0) this.askForEnd();
  }

  updateBow(): void {
    const { hunterInfo, loaded } = this;
    const bow = hunterInfo.bowList[this.bowIndex];
    if (!bow) return;
    const { type, arrows, name, desc } = bow.getTemplate();
    writeIn(this.bowNameBox, `<#o>${name}<#n>　${desc}`, { size: 22, align: 'center', color: onPaper.soft });
    if (this.shownBow === type) return;
    this.shownBow = type;
    this.bowImg.skin = AssetsUtil.getHunterUrl(`bow_${type}.png`);
    for (const child of [...loaded.children]) child.destroy();
    for (let i = 0; i < arrows; i++) {
      const arrow = loaded.addChild(new Image(AssetsUtil.getHunterUrl(`arrow_${type}.png`)));
      arrow.size(44, 178).pivot(22, 178).rotation = HuntArrow.getSpread(i, arrows);
    }
    this.drawBow();
  }

  private createPanel(): void {
    const template = this.huntGround.getTemplate();
    this.photoBtn.visible = this.isContest;
    const { cd: id, item, cost } = this.isContest ? contest : common;
    const name = GameResource.fill('{0}獵場', template.name);
    this.groundLabel.text = this.titleLabel.text = name;
    const kinds = template.getPreyCategoryTemplateList();
    this.headList.width = kinds.length * (HEAD + this.headList.spaceX) - this.headList.spaceX;
    this.headList.array = kinds;
    const cd = new CdContext({
      cd: GameData.profile.getCd(id),
      itemTemplateId: item,
      iconTex: UIUtil.getSmallItemUrl(item),
      showMax: false,
      desc: this.isContest ? '剩餘次數：' : '活力值：',
      fontColor: onPaper.text,
      cdFontColor: onPaper.number,
    });
    this.cdBox.addChild(new CdView(cd)).centerY = 0;
    const price = GameData.itemData.getDefaultItem(item).getTemplate().name;
    writeIn(this.costBox, `消耗：<#g>${price}<#n> ${cost()}`, { size: 22, align: 'right' });
    const hint = this.isContest ? '打獵大賽僅能使用指定的弓箭' : '戰鬥中可隨時切換已啟動的弓箭';
    writeIn(this.hintBox, hint, { size: 21, align: 'center', color: onPaper.soft });
  }

  /** The player has asked for a hunt. */
  begin(): void {
    this.isStarting = true;
    this.draw();
  }

  /** Counts 3, 2, 1, and asks for the first demons. */
  startDownTimer(): void {
    this.openImg.visible = true;
    this.count.start(() => {
      this.stopCount();
      Dispatcher.dispatch(this, 'E_REFRESH');
    });
  }

  /** The server has told how the hunt stands after all. */
  restore(): void {
    this.stopCount();
    this.clearField();
    this.isEnding = this.isStarting = false;
    const { huntFinishTime, preyList } = this.hunterInfo;
    if (!huntFinishTime) {
      this.endHunt();
      return;
    }
    this.init();
    this.draw();
    for (const prey of preyList) this.createPrey(prey);
  }

  endHunt(): void {
    this.isOpen = this.isEnding = this.isAiming = false;
    this.lastHitTime = 0;
    this.stopCount();
    this.bowView.rotation = 0;
    DateUtil.offTimer(this, this.onTimer);
    this.clearField();
    this.fled.clear();
    this.drawBow();
    this.draw();
  }

  private open(): void {
    this.isOpen = true;
    this.isStarting = false;
    DateUtil.onTimer(this, this.onTimer);
    this.onTimer();
  }

  private stopCount(): void {
    this.openImg.visible = false;
    this.count.stop();
  }

  private clearField(): void {
    for (const view of [...this.preyList.splice(0), ...this.arrowList.splice(0)]) view.destroy();
  }

  private askForEnd(): void {
    if (!this.isOpen || this.isEnding) return;
    this.isEnding = true;
    Dispatcher.dispatch(this, 'E_END');
  }

  /** It comes from behind the trees, at one of the two corners. */
  createPrey(prey: HuntPrey): void {
    const view = this.preyLayer.addChild(new HunterGamePreyView(prey));
    const { radius } = view;
    const isLeft = chance() < 0.5;
    const inward = Math.floor(chance() * CORNER);
    const { width, height } = ClientConfig;
    const top = height - FIELD;
    if (chance() > 0.5) view.pos(isLeft ? inward : width - inward, top - radius);
    else view.pos(isLeft ? -radius : width + radius, top + inward);
    Tween.from(view, { alpha: 0 }, SpeedUtil.transformTime(APPEAR_MS), Ease.linear);
    const heading = 20 + Math.floor(chance() * 50);
    view.heading = isLeft ? heading : -heading;
    this.preyList.push(view);
  }

  /** They leave the bow along the last aim. */
  createArrow(arrow: HuntArrow): void {
    const view = this.arrowLayer.addChild(new HunterGameArrowView(arrow));
    const { x, y } = this.bowPlace;
    view.pos(x, y).rotation = this.hunterInfo.arrowAngle + arrow.spread;
    this.arrowList.push(view);
  }

  killPrey({ preyId, awardRes = 0 }: { preyId: number; awardRes?: number }): void {
    const view = this.preyOf(preyId);
    if (!view) return;
    this.flyCoins(view, Math.min(awardRes * COINS_EACH, MOST_COINS));
    TipsView.showEffect('arrow_hit', this.preyLayer, view.x, view.y);
    this.showCombo(preyId);
    this.removePrey(view);
    this.drawAward();
  }

  /** From a demon to where the hunter's coins are counted. */
  flyCoins({ x, y }: HunterGamePreyView, count: number): void {
    const from = this.preyLayer.localToGlobal(new Point(x, y));
    const to = this.coinImg.localToGlobal(new Point(29, 29));
    TipsView.showFlyEffect(from, to, null, this, {
      picture: UIUtil.getSmallItemUrl(HUNTER_COIN),
      count,
      width: 220,
      height: 160,
    });
  }

  flee(prey: HuntPrey): void {
    const view = this.preyOf(prey.id);
    if (view) this.removePrey(view);
    this.showFleeMess(prey);
  }

  /** How many hits there were in a row, over the last one. */
  showCombo(preyId: number): void {
    const prey = this.preyOf(preyId);
    if (!prey) return;
    const combo = this.comboLayer.addChild(new Sprite());
    combo.mouseEnabled = false;
    drawPicture(combo.graphics, 'ui/hunt/combo_bg.png', -75, -45, 150, 90);
    combo.graphics.fillText(`x${this.hunterInfo.comboNum}`, 0, -2, {
      font: 'title',
      size: 46,
      color: onDark.number,
      stroke: ink[900],
      strokeWidth: 7,
      align: 'center',
      valign: 'middle',
    });
    combo.pos(prey.x, Math.max(120, prey.y)).scale(2.2);
    const [shrink, stay, fade] = [120, 620, 240].map((ms) => SpeedUtil.transformTime(ms));
    Tween.to(combo, { scaleX: 1.1, scaleY: 1.1 }, shrink, Ease.linear);
    Tween.to(combo, { alpha: 0 }, fade, Ease.linear, () => combo.destroy(), shrink + stay);
  }

  showFleeMess(prey: HuntPrey): void {
    const text = GameResource.fill('<#r>{0}<#n>已逃跑', prey.getTemplate().name);
    this.fled.show(text, -190, ClientConfig.height / 2 - 290, { color: onDark.text, size: 24 });
  }

  private readonly onFrame = (ms: number) => {
    if (this.isAiming) this.follow();
    if (!this.isOpen) return;
    for (const prey of this.preyList) this.movePrey(prey, ms);
    for (const arrow of [...this.arrowList]) this.moveArrow(arrow, ms);
    const { arrowNum, arrowList } = this.hunterInfo;
    if (arrowNum <= 0 && !this.arrowList.length && !arrowList.length) this.askForEnd();
  };

  private movePrey(prey: HunterGamePreyView, ms: number): void {
    if (!prey.live() || prey.isAttack) return;
    walk(prey, prey.getSpeed() * ms, ClientConfig.width);
    const left = ClientConfig.height - prey.y - prey.radius;
    if (left <= WARNING) prey.showRedMask();
    if (left > THROUGH) return;
    prey.isAttack = true;
    Dispatcher.dispatch(this, 'E_ATTACK', prey.huntPrey.id);
  }

  private moveArrow(arrow: HunterGameArrowView, ms: number): void {
    const tail = { x: arrow.x, y: arrow.y };
    const angle = (arrow.rotation * Math.PI) / 180;
    const way = arrow.speed * ms;
    arrow.pos(tail.x + Math.sin(angle) * way, tail.y - Math.cos(angle) * way);
    const tip = arrow.getArrowAce();
    const struck = struckFirst(tail, tip, this.preyList);
    const { width, height } = ClientConfig;
    const isOut = tail.x < -ARROW_ROOM || tail.x > width + ARROW_ROOM || tail.y < -ARROW_ROOM || tail.y > height;
    if (!struck && !isOut) return;
    const { id: arrowId } = arrow.arrow;
    this.arrowList.splice(this.arrowList.indexOf(arrow), 1);
    if (struck) {
      arrow.playHitSound();
      struck.showHit(arrow.arrow.getTemplate());
    }
    arrow.destroy();
    if (struck) Dispatcher.dispatch(this, 'E_HIT', { arrowId, preyId: struck.huntPrey.id } satisfies Hit);
    else Dispatcher.dispatch(this, 'E_MISS', arrowId);
  }

  private preyOf(id: number): HunterGamePreyView | undefined {
    return this.preyList.find(({ huntPrey }) => huntPrey.id === id);
  }

  private removePrey(view: HunterGamePreyView): void {
    this.preyList.splice(this.preyList.indexOf(view), 1);
    view.destroy();
  }

  private get bowPlace(): { x: number; y: number } {
    const { x, y } = this.bowBox;
    return { x, y };
  }

  private aim(): void {
    if (!this.isOpen || this.isEnding || this.hunterInfo.arrowNum <= 0) return;
    this.isAiming = true;
    this.drawBow();
  }

  /** The bow turns with the finger. */
  private follow(): void {
    this.bowView.rotation = aimAt(this.fieldBox.globalToLocal(new Point(Stage.mouseX, Stage.mouseY)), this.bowPlace);
  }

  private release({ stageX, stageY }: PointerEvt): void {
    if (!this.isAiming) return;
    this.isAiming = false;
    const { hunterInfo: info } = this;
    const now = DateUtil.now();
    this.drawBow();
    if (now - this.lastHitTime < info.getArrowGap()) return;
    this.lastHitTime = now;
    info.arrowAngle = aimAt(this.fieldBox.globalToLocal(new Point(stageX, stageY)), this.bowPlace);
    this.bowView.rotation = info.arrowAngle;
    Dispatcher.dispatch(this, 'E_HUNT');
  }

  /** The string goes back with the arrow while a finger holds it. */
  private drawBow(): void {
    const { strings, loaded, isAiming } = this;
    const nock = TIP.y + (isAiming ? PULL : 0);
    const { graphics } = strings;
    graphics.clear();
    for (const side of [-1, 1]) graphics.drawLine(side * TIP.x, TIP.y, 0, nock, onDark.text, 3);
    loaded.y = nock;
  }
}
