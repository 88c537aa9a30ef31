import { BossStand, CountDownView, drift, SkillStrip, SkillView_90_80, SpoilsBoard, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { YamaBossAwardTemplate } from '@/conf/trial/YamaBossAwardTemplate';
import { YamaHurtAwardTemplate } from '@/conf/trial/YamaHurtAwardTemplate';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import type layout from './YamaBossView.layout';
import { YamaPlaceView } from './YamaPlaceView';
import { YamaRankPanelView } from './YamaRankPanelView';

const [BOSS_STAGE, LAST_STAGE] = [3, 6];
/** The last seconds of the sixth day and of the seventh. */
const SETTLEMENTS = [6 * DAY - 1000, 7 * DAY - 1000];
const TIME_GROUND = 'ui/custom/time_bg_gray.png';

export interface YamaBossView extends Named<typeof layout> {}

/** The boss under the sacred tree: what the player has done to him, and what that brings. */
export class YamaBossView extends YamaPlaceView {
  readonly yamaData = GameData.yamaTierData;
  readonly attackGuide = 27104;

  private readonly boss = new BossStand();
  private readonly skills = new SkillStrip(720, SkillView_90_80);
  private readonly time = new CountDownView();
  private readonly spoils = new SpoilsBoard();
  private ranks: YamaRankPanelView | null = null;

  override createChildren(): void {
    super.createChildren();
    this.bossBox.addChild(this.boss);
    this.skillBox.addChild(this.skills);
    this.timeBox.addChild(this.time);
    this.spoilsBox.addChild(this.spoils);
    drift(this.mist1, 0.5);
    drift(this.mist2, 0.8);
    follow(this, this.yamaData, this.draw);
    GameData.rankData.onUpdate(this, this.drawRank);
    GameData.featureData.getFeature(FeatureId.YAMA_HURT_AWARDS).onUpdate(this, this.showTip);
    this.draw();
  }

  get rankType(): number {
    return this.yamaData.getYamaBossTemplate()?.rankType ?? 0;
  }

  draw(): void {
    const { yamaData, skills } = this;
    const template = yamaData.getYamaBossTemplate();
    const point = GameConfig.getPvePointTemplate(template?.pointId ?? 0);
    const skillList = yamaData.getSkillList();
    this.stageLabel.text = GameResource.fill('第{0}位首領　{1}', template?.stage ?? 1, point?.name ?? '');
    this.boss.show(point?.assets ?? 0);
    skills.visible = skillList.length > 0;
    skills.setData(skillList);
    this.drawTime();
    this.drawHurt();
    this.drawStrip();
    this.drawRank();
    this.showTip();
  }

  override showTip(): void {
    super.showTip();
    const { featureData, yamaTierData } = GameData;
    showRedDot(this.attackBtn, yamaTierData.bossMaxHurt <= 0);
    showRedDot(this.awardBtn, featureData.getFeature(FeatureId.YAMA_HURT_AWARDS).displayTipNum > 0);
  }

  private drawHurt(): void {
    const { bossStage, bossMaxHurt } = this.yamaData;
    this.spoils.setHurt(bossMaxHurt, YamaHurtAwardTemplate.getNextYamaHurtAwardTemplate(bossStage, bossMaxHurt));
  }

  /** The next boss may have a list of his own. */
  private drawStrip(): void {
    if (this.ranks?.checkRankType(this.rankType)) return;
    this.ranks?.destroy();
    this.ranks = new YamaRankPanelView(this.rankType);
    this.rankBox.addChild(this.ranks);
  }

  private drawRank(): void {
    const { rankType, yamaData, attackBtn, spoils } = this;
    const { type, myRank } = GameData.rankData;
    // The client holds one list at a time, and it may be another one.
    const rank = type === rankType ? myRank : 0;
    const award = rank > 0 ? YamaBossAwardTemplate.getYamaBossAwardTemplate(yamaData.bossStage, rank) : null;
    spoils.setRank(rank, award, attackBtn.visible);
  }

  /** Until the damage is settled, or until the tree grows anew. */
  private drawTime(): void {
    const { time, attackBtn } = this;
    const { stage = 0, launchTime = 0 } = GameData.areaActivityData.getAreaActivity(AreaActivityId.YAMA) ?? {};
    attackBtn.visible = stage >= BOSS_STAGE && stage < LAST_STAGE;
    const now = DateUtil.now();
    if (stage === LAST_STAGE) {
      time.setData(DateUtil.getDailyZero(now) + DAY, '神樹活動將在{0}後重新開啟', null, null, TIME_GROUND);
    } else if (stage < BOSS_STAGE) time.setData(0, '活動已結束', null, null, TIME_GROUND);
    else {
      const settlement = SETTLEMENTS.find((one) => launchTime + one > now) ?? SETTLEMENTS[1];
      const again = () => this.drawTime();
      time.setData(launchTime + settlement, '<#g>{0}<#n>後結算', null, again, TIME_GROUND);
    }
  }
}
