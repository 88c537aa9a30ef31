import {
  AwardBoxBar,
  CloudView,
  CountDownView,
  CurrencyView,
  ItemContext,
  ItemViewWithTex,
  Rays,
  showRedDot,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TipsView } from '@/core/ui';
import { Ease, Image, Point, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ContestStage, FestivalContest } from '@/model/meta/festival/FestivalContest';
import type { HeightAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { type AwardStop, stopsOf } from '../../shared/stops';
import type { ContestLook } from './contestLooks';
import type layout from './FestivalContestView.layout';
import { HeightRuler } from './HeightRuler';

/** Of the ground, from the foot of the stage, and the size of a full-grown one: on the lowest stage and the tallest. */
const GROUND = [536, 580];
const SIZE = [0.78, 0.96];
/** The pictures of the figure and of what it stands on. */
const BODY = 650;
const MOUND = { width: 700, height: 150, above: 62 };
/** No name stands higher. */
const TOP = 146;
const NAME_ABOVE = 54;
const GROW_MS = 300;
/** The clouds have closed by then. */
const CLOUD_MS = 500;
const ICON = 96;
const GAIN = { size: 62, stays: 200, ms: 400, rise: 50 };
/** It says what one use takes, also to who has none. */
const COST = new ItemContext({
  bgTex: skinUrl('resourceBar'),
  sizeGrid: skinGrid('resourceBar'),
  enoughColor: onDark.text,
  notEnoughColor: onDark.text,
});

export interface FestivalContestView extends Named<typeof layout> {}

/** Something that all players of a server grow, in contest with the others. Raises "E_CLICK" with the stop of an award. */
export abstract class FestivalContestView extends AbstractFullPopup {
  /** It is fed by itself. */
  isAuto = false;
  private readonly ground = new Image();
  private readonly body = new Image();
  private readonly gains = new Sprite();
  private readonly boxLight = new Rays(150, gold[100]);
  private ruler: HeightRuler | null = null;
  private readonly stageBar = new AwardBoxBar<AwardStop<HeightAward>>({ length: 644, shows: 'scrolling' });
  private frame = 1;
  /** The clouds are closing: what lies behind them changes then. */
  private isChanging = false;
  private isDrawn = false;

  constructor(readonly look: ContestLook) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { look, body, ground, bodyView } = this;
    const activity = GameData.activityData.getActivity(this.contest.rules.activityId);
    this.bg.skin = look.picture;
    this.titleLabel.text = look.title;
    this.useBtn.label = look.useLabel;
    this.continueBox.label = look.autoLabel;
    const time = this.timeBox.addChild(new CountDownView());
    if (activity?.isRunning()) time.setData(activity.stopTime, '剩餘時間：<#qg>{0}<#n>');
    this.itemBox.addChild(new CurrencyView()).itemId = look.contest.rules.itemId;
    const cost = this.costBox.addChild(new ItemViewWithTex(COST));
    cost.dataSource = ConsumeItem.createBy(look.contest.rules.itemId, 1);
    cost.centerX = 0;
    ground.skin = look.ground;
    ground.size(MOUND.width, MOUND.height).pos(-MOUND.width / 2, -MOUND.above);
    body.size(BODY, BODY).pivot(BODY / 2, BODY);
    bodyView.addChildren(ground, body, this.gains);
    this.awardPanel.addChild(this.stageBar);
    this.boxBtn.addChildAt(this.boxLight, 0).pos(this.boxBtn.width / 2, this.boxBtn.height / 2 - 8);
    // One use changes it, and its awards after that.
    this.contest.onUpdate(this, () => this.callLater(this, this.onUpdate));
    GameData.itemData.getDefaultItem(this.contest.rules.itemId).onUpdate(this, this.draw);
    this.bottomBg.visible = this.nameView.visible = false;
  }

  override layout(): void {
    super.layout();
    this.bodyView.y = ClientConfig.height - this.between(GROUND);
    this.ground.scale(this.baseScale);
    this.ground.pos((-MOUND.width / 2) * this.baseScale, -MOUND.above * this.baseScale);
    this.ruler?.destroy();
    this.ruler = this.rulerBox.addChild(new HeightRuler(this.rulerBox.height));
    this.isDrawn = false;
    this.onUpdate();
  }

  /** Figure and ruler, as high as the server has come. A new stage shows behind the clouds first. */
  refresh(): void {
    const { body, stage, look } = this;
    const { height } = this.contest;
    if (this.isChanging || !stage) return;
    const { floor, ceil } = stage.heightGap;
    const size = this.baseScale * Math.min(1, Math.max(0, (height - floor) / (ceil - floor || 1)));
    const skin = look.bodyOf(stage.stage);
    Tween.clearAll(body);
    if (body.skin === skin && this.isDrawn) {
      Tween.to(body, { scaleX: size, scaleY: size }, SpeedUtil.transformTime(GROW_MS), Ease.backOut);
    } else {
      body.skin = skin;
      body.scale(size);
    }
    this.nameLabel.text = stage.name;
    this.nameView.y = Math.max(TOP, this.bodyView.y - BODY * size - NAME_ABOVE);
    this.ruler?.setData(stage.heightGap, height);
  }

  /** Clouds close over the old stage and part before the new one. */
  refreshStage(): void {
    if (this.isChanging || !this.isDrawn) return;
    this.isChanging = true;
    const clouds = this.addChild(new CloudView());
    clouds.y = -300;
    clouds.start(() => {
      this.isChanging = false;
      this.refresh();
    }, CLOUD_MS);
  }

  /** What was spent flies there, and then it has grown by so many metres. */
  grow(change: number, landed: () => void): void {
    const { useBtn, body, look } = this;
    const from = useBtn.localToGlobal(new Point(useBtn.width / 2, 0));
    const to = this.bodyView.localToGlobal(new Point(0, -Math.min(260, (BODY / 2) * body.scaleY)));
    TipsView.fly(from, to, AssetsUtil.getItemUrl(look.contest.rules.itemId), ICON, () => {
      if (this.destroyed) return;
      this.drawChangeHeight(change);
      this.refresh();
      landed();
    });
  }

  drawChangeHeight(change: number): void {
    if (change <= 0) return;
    const text =
      change >= 1 ? GameResource.fill('+{0}米', change) : GameResource.fill('+{0}公分', Math.round(change * 100));
    const gain = this.gains.addChild(new Sprite()).pos(0, -Math.max(150, BODY * this.body.scaleY * 0.7));
    gain.graphics.fillText(text, 0, 0, {
      font: 'title',
      size: GAIN.size,
      color: onDark.good,
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    });
    const ms = SpeedUtil.transformTime(GAIN.ms);
    Tween.to(gain, { y: gain.y - GAIN.rise, alpha: 0 }, ms, Ease.linear, () => gain.destroy(), GAIN.stays);
  }

  /** All but the figure, which changes only with `refresh`. */
  onUpdate(): void {
    const { contest, look, infoView, heightView, myScoreView } = this;
    if (!contest.isKnown || !this.ruler) return;
    this.bottomBg.visible = this.nameView.visible = true;
    const height = DataUtil.floor(contest.height, 1);
    const own = GameResource.fill('{0}　<#o>{1}米<#n>', look.ownName, height);
    writeIn(heightView, own, { font: 'title', size: 27 });
    const score = GameResource.fill('我的貢獻　<#o>{0}<#n>', contest.score);
    writeIn(myScoreView, score, { font: 'title', size: 27, align: 'right' });
    const info = GameResource.fill(look.info, 1 / ConstantTemplate.getNumberValue(contest.rules.metres));
    writeIn(infoView, info, { size: 22, align: 'center' });
    this.drawBoxTip();
    this.draw();
    this.stageBar.setData(contest.height, stopsOf(contest.totalList, '{0}米'));
    if (this.isDrawn) return;
    this.refresh();
    this.isDrawn = true;
  }

  /** The buttons. */
  draw(): void {
    this.cancelBtn.visible = this.isAuto;
    this.useBtn.visible = !this.isAuto;
    const { isOver, rules } = this.contest;
    showRedDot(this.useBtn, !isOver && GameData.itemData.getItemNum(rules.itemId) > 0);
  }

  /** It sways in the wind, if it does at all. */
  protected sway(): void {
    this.body.rotation = (Math.PI / 2) * Math.sin(this.frame++ / 14);
  }

  protected get contest(): FestivalContest {
    return this.look.contest;
  }

  /** Of a full-grown one. */
  protected get baseScale(): number {
    return this.between(SIZE);
  }

  private get stage(): ContestStage | null {
    return this.contest.stageOf(this.contest.stage);
  }

  private between([low, high]: number[]): number {
    return low + (high - low) * ClientConfig.heightShare;
  }

  private drawBoxTip(): void {
    const { contest, boxTip, boxTipBg } = this;
    const { nextSingleAward: next, hasSingleAward: isDue } = contest;
    const text = next ? GameResource.fill('還需{0}貢獻度', next.score - contest.score) : '';
    this.boxLight.visible = isDue;
    showRedDot(this.boxBtn, isDue);
    writeIn(boxTip, text, { on: 'dark', size: 20, align: 'center' });
    boxTipBg.visible = !!next;
  }
}
