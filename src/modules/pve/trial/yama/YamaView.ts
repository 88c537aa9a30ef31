import { AwardStrip, CdContext, CdView, drift, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { YamaPlaceView } from './YamaPlaceView';
import { YamaPointView } from './YamaPointView';
import { YamaRankPanelView } from './YamaRankPanelView';
import type layout from './YamaView.layout';
export const OWNER_TOKEN = 10300025;
export const TREE_RANK = 53;
const POINTS = 20;
const ROW = 338;
/** From the top of the tree to its highest tier, and below its lowest one. */
const [CROWN, FOOT] = [460, 330];
const TRUNK = 2 * ROW;
const TREE = CROWN + POINTS * ROW + FOOT;
/** The first sight of the next tier comes from so far above. */
const APPROACH = 400;
/** The rank strip hangs over so much of the panel. */
const STRIP = 150;
const GLIDE_MS = 200;
const CLOUDS = [1.5, 3, 1, 2.6];

export interface YamaView extends Named<typeof layout> {}

/** The tree with the tiers of the player's segment, and what he can do next. */
export class YamaView extends YamaPlaceView {
  readonly yamaTierData = GameData.yamaTierData;
  /** The tier count that is drawn. During a fight the player may have come farther already. */
  oldYamaTier = 0;
  /** From the top down. */
  pointList: YamaPointView[] = [];
  /** By their tiers. */
  pointMap: Record<number, YamaPointView | undefined> = {};
  initView = true;
  readonly attackGuide = 27004;

  private readonly branches = new Sprite();
  private readonly foot = new Image();
  private readonly awardList = new AwardStrip(84);

  override createChildren(): void {
    super.createChildren();
    this.rankBox.addChild(new YamaRankPanelView(TREE_RANK));
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.cdBox.addChild(
      new CdView(
        new CdContext({
          cd: GameData.profile.getCd(CounterId.YAMA),
          desc: '挑戰層主次數：',
          showMax: false,
          itemTemplateId: OWNER_TOKEN,
          iconTex: AssetsUtil.getItemUrl(OWNER_TOKEN),
          cdFontColor: onDark.text,
        }),
      ),
    );
    this.selectBtn.selected = this.yamaTierData.autoAttack;
    this.createPoints();
    DateUtil.onDaily(this, this.showTip);
    for (const [i, cloud] of [this.cloud1, this.cloud2, this.cloud3, this.cloud4].entries()) drift(cloud, CLOUDS[i]);
    this.initPoint();
  }

  override layout(): void {
    super.layout();
    this.pointPanel.refresh();
    this.showPoints();
  }

  /** All tiers have come anew. */
  initPoint(): void {
    const { yamaTierData: data, pointList } = this;
    this.oldYamaTier = data.yamaTier;
    this.pointMap = {};
    for (const [i, point] of pointList.entries()) {
      const tier = data.yamaList[i] ?? null;
      point.dataSource = tier;
      if (tier) this.pointMap[tier.tier] = point;
    }
    this.foot.skin = AssetsUtil.getUIBgUrl(`yama_foot_${Math.min(2, data.yamaStage)}.png`);
    this.stageLabel.text = GameResource.fill('第{0}段', data.yamaStage);
    this.drawOther();
  }

  /** The next tier, or what keeps the player from it. */
  drawOther(): void {
    const { yamaTierData: data, attackBtn, nextBtn, selectBtn, awardView } = this;
    const tier = this.oldYamaTier + 1;
    const next = GameConfig.getYamaTemplate(tier);
    const entry = data.yamaMap[tier];
    const isHere = !!next && next.stage === data.yamaStage;
    attackBtn.disabled = !next;
    attackBtn.label = next ? (data.canAllAttack() ? '一鍵挑戰' : '挑戰關卡') : '已登頂';
    attackBtn.visible = !next || isHere;
    nextBtn.visible = !!next && !isHere;
    selectBtn.visible = awardView.visible = isHere;
    const hint = next ? '下一段可挑戰更高層守衛，但會失去本段的層主' : '已全部通關';
    writeIn(this.hintBox, isHere ? '' : hint, { on: 'dark', size: 26, align: 'center' });
    const goal = GameResource.fill(
      '<#c>當前關卡：<#n>第{0}層 <#o>戰力{1}<#n>',
      tier,
      GameResource.getLongNumber(entry?.pointFc ?? 0),
    );
    writeIn(this.textBox, isHere && entry ? goal : '', { on: 'dark', size: 24 });
    if (isHere) this.awardList.setAwards(next.pointAwards);
    this.scrollToTier(tier);
    this.updateYama();
    this.showTip();
  }

  override showTip(): void {
    super.showTip();
    showRedDot(this.awardBtn, !DateUtil.isToday(this.yamaTierData.dailyAwardReceiveTime));
  }

  /** Tells from now on how long the player holds his tier. */
  updateYama(): void {
    this.timerLoop(1000, this, this.onTime);
    this.onTime();
  }

  private onTime(): void {
    const { myYama } = this.yamaTierData;
    const held = myYama && GameResource.getRemainTimeEmpty(myYama.heldTime);
    const status = myYama ? GameResource.fill('{0}層<#g>（已累積{1}）<#n>', myYama.tier, held || '0秒') : '暫無';
    if (!myYama) this.clearTimer(this, this.onTime);
    writeIn(this.infoBg, GameResource.fill('<#c2edd1>我的層主狀態：<#n>{0}', status), { on: 'dark' });
  }

  /** Branches below the trunk, the guards and owners above it. */
  private createPoints(): void {
    const { pointPanel, branches, foot } = this;
    const picture = (name: string, y: number, height: number) =>
      Object.assign(new Image(AssetsUtil.getUIBgUrl(name)), { y, width: this.width, height });
    pointPanel.addChild(branches);
    for (let y = CROWN; y < TREE - FOOT; y += TRUNK) pointPanel.addChild(picture('yama_trunk.png', y, TRUNK));
    pointPanel.addChild(Object.assign(foot, { y: TREE - FOOT, width: this.width, height: FOOT }));
    pointPanel.addChild(picture('yama_crown.png', 0, CROWN));
    this.pointList = Array.from({ length: POINTS }, (_, i) => {
      const point = pointPanel.addChild(new YamaPointView()).pos(0, CROWN + i * ROW);
      point.mirror(i % 2 > 0);
      point.list(branches);
      return point;
    });
    pointPanel.refresh();
    pointPanel.vScrollBar!.on('change', this, this.showPoints);
  }

  /** Figures that nobody sees rest. */
  private showPoints(): void {
    const { pointPanel, pointList } = this;
    const from = pointPanel.vScrollBar!.value;
    for (const point of pointList) {
      point.visible = !!point.dataSource && point.y <= from + pointPanel.height && point.y + ROW >= from;
    }
  }

  private scrollToTier(tier: number): void {
    const { pointPanel } = this;
    const point = this.pointMap[tier] ?? this.pointMap[tier - 1];
    if (!point) return;
    pointPanel.refresh();
    const bar = pointPanel.vScrollBar!;
    const place = point.y + ROW / 2 - (pointPanel.height + STRIP) / 2;
    if (this.initView) bar.value = place - APPROACH;
    bar.tweenTo(place, SpeedUtil.transformTime(GLIDE_MS));
    this.initView = false;
    this.showPoints();
  }
}
