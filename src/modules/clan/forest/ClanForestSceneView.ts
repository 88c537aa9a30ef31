import {
  AwardBoxBar,
  type BoxStop,
  CdContext,
  CdView,
  ItemTooltip,
  RankStrip,
  showRedDot,
  TooltipProxy,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import type { ClanForestScoreTemplate } from '@/conf/clan/ClanForestScoreTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Ease, Tween, View } from '@/engine';
import type { ClanForest } from '@/model/meta/clan/ClanForest';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { SCORE } from './ClanForestBattleView';
import type layout from './ClanForestSceneView.layout';
import { ForestGroundView } from './ForestGroundView';

const REFILL = 10300014;
const BAR = 560;
const SLIDE = { way: 600, ms: 500 };

interface ForestBox extends BoxStop {
  template: ClanForestScoreTemplate;
}

export interface ClanForestSceneView extends Named<typeof layout> {}

/** A clan's forest, with what all members have reached there together. */
export class ClanForestSceneView extends View {
  readonly ground = new ForestGroundView();
  readonly boxBar = new AwardBoxBar<ForestBox>({ length: BAR, upright: true, badge: '秘境積分' });
  readonly battleCd = GameData.profile.getCd(CounterId.CLAN_FOREST);
  private readonly rankPanel = new RankStrip({ title: '積分排行', own: true, side: 'right' });
  private readonly boxes: ClanForestScoreTemplate[];
  private isBossStage: boolean;

  constructor(readonly forest: ClanForest) {
    super();
    this.boxes = forest.getBoxes();
    this.isBossStage = forest.checkBossStatus();
    this.addChild(this.ground);
    this.createView('ClanForestSceneView');
    const cd = {
      cd: this.battleCd,
      desc: '今日挑戰次數：',
      itemTemplateId: REFILL,
      showMax: false,
      fontColor: '#FFFFFF',
    };
    this.cdBox.addChild(new CdView(new CdContext(cd)));
    this.scoreBox.addChild(this.boxBar);
    new TooltipProxy(this.boxBar.badge, GameConfig.getItemTemplate(SCORE), ItemTooltip);
    this.rankBox.addChild(this.rankPanel);
    writeIn(this.monsterText, '挑戰小怪可獲得<#g>餵養材料<#n>', { on: 'dark', align: 'center', size: 24 });
    writeIn(this.bossText, '<#o>擊敗<#n>首領，可獲得守護獸', { on: 'dark', align: 'center', size: 24 });
    follow(this, forest, this.draw);
    this.battleCd.onUpdate(this, this.drawStatusView);
    DateUtil.onTimer(this, this.drawBossTime);
    this.draw();
    this.drawStatusView();
  }

  layout(): void {
    this.size(ClientConfig.width, ClientConfig.height);
    this.ground.layout();
    this.rankBox.x = this.width - this.rankPanel.width;
  }

  draw(): void {
    const { forest, boxes, boxBar, rankPanel } = this;
    // It is over: what was reached stays in sight until the player has left.
    if (!forest.isOpen()) return;
    const stops = boxes.map((template) => ({ need: template.score, state: forest.getBoxState(template), template }));
    boxBar.setData(forest.forestScore, stops);
    const entries = forest.rankList.map(({ profileId, rank, name, score }) => ({
      key: profileId,
      place: rank,
      name,
      score: GameResource.getLongNumber(score, 10_000),
    }));
    const own = forest.getOwnRank();
    rankPanel.setData(entries, own && (entries.find(({ key }) => key === own.profileId) ?? null));
    this.moveStatusView();
  }

  /** The panel of the stage that the forest is in. A popup of a monster hides it. */
  drawStatusView(): void {
    const hasFights = this.battleCd.getValue() > 0;
    this.monsterPanel.visible = !this.isBossStage;
    this.bossPanel.visible = this.isBossStage;
    for (const button of [this.monsterBtn, this.bossBtn]) showRedDot(button, hasFights);
    this.drawBossTime();
  }

  hideStatusView(): void {
    this.monsterPanel.visible = this.bossPanel.visible = false;
  }

  /** The boss's panel slides in when the last small monster has gone. */
  private moveStatusView(): void {
    const { monsterPanel, bossPanel } = this;
    if (this.isBossStage || !this.forest.checkBossStatus()) return;
    this.isBossStage = true;
    const isShown = monsterPanel.visible;
    this.drawStatusView();
    if (!isShown) {
      this.hideStatusView();
      return;
    }
    const ms = SpeedUtil.transformTime(SLIDE.ms);
    const home = monsterPanel.x;
    monsterPanel.visible = true;
    Tween.to(monsterPanel, { x: home - SLIDE.way }, ms, Ease.sineInOut, () => {
      monsterPanel.visible = false;
      monsterPanel.x = home;
    });
    bossPanel.x = home + SLIDE.way;
    Tween.to(bossPanel, { x: home }, ms, Ease.sineInOut);
  }

  private drawBossTime(): void {
    const rest = this.forest.getBossTime() - DateUtil.now();
    const isSoon = this.monsterPanel.visible && rest > 0;
    this.bossTime.text = isSoon ? GameResource.fill('距離BOSS出現還剩{0}', GameResource.getFormatTimeCN(rest)) : '';
  }
}
