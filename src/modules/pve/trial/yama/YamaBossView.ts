import {
  AwardStrip,
  CountDownView,
  drift,
  RoleView,
  SkillStrip,
  SkillView_90_80,
  showRedDot,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { YamaBossAwardTemplate } from '@/conf/trial/YamaBossAwardTemplate';
import { YamaHurtAwardTemplate } from '@/conf/trial/YamaHurtAwardTemplate';
import type { Box } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import { RoleData } from '@/model/meta/look/RoleData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import type layout from './YamaBossView.layout';
import { YamaPlaceView } from './YamaPlaceView';
import { YamaRankPanelView } from './YamaRankPanelView';

const ACTIVITY = 1008;
const HURT_AWARDS = 1005010813;
const [BOSS_STAGE, LAST_STAGE] = [3, 6];
const DAY = 86_400_000;
/** The last seconds of the sixth day and of the seventh. */
const SETTLEMENTS = [6 * DAY - 1000, 7 * DAY - 1000];
const TIME_GROUND = 'ui/custom/time_bg_gray.png';
const CELL = 84;
/** On the lowest stage the boss has so much room; he grows with it. */
const ROOM = { height: 390, scale: 1.85, most: 2.7 };
const FEET = 30;
const HEADING = { on: 'dark', font: 'title', size: 26 } as const;

export interface YamaBossView extends Named<typeof layout> {}

/** The boss under the sacred tree: what the player has done to him, and what that brings. */
export class YamaBossView extends YamaPlaceView {
  readonly yamaData = GameData.yamaTierData;
  protected readonly attackGuide = 27104;

  private readonly boss = new RoleView();
  private readonly skills = new SkillStrip(720, SkillView_90_80);
  private readonly time = new CountDownView();
  private readonly hurtList = new AwardStrip(CELL);
  private readonly rankList = new AwardStrip(CELL);

  override createChildren(): void {
    super.createChildren();
    this.coversStage = true;
    this.boss.showName = false;
    this.bossBox.addChild(this.boss);
    this.skillBox.addChild(this.skills);
    this.timeBox.addChild(this.time);
    this.rankBox.addChild(new YamaRankPanelView(this.rankType));
    this.hurtAwards.addChild(this.hurtList).width = this.hurtAwards.width;
    this.rankAwards.addChild(this.rankList).width = this.rankAwards.width;
    drift(this.mist1, 0.5);
    drift(this.mist2, 0.8);
    follow(this, this.yamaData, this.draw);
    GameData.rankData.onUpdate(this, this.drawRank);
    this.draw();
  }

  override layout(): void {
    super.layout();
    const { width, height } = this.bossBox;
    this.boss.pos(width / 2, height - FEET).scale(Math.min(ROOM.most, (ROOM.scale * height) / ROOM.height));
  }

  get rankType(): number {
    return this.yamaData.getYamaBossTemplate()?.rankType ?? 0;
  }

  draw(): void {
    const { yamaData, skills } = this;
    const template = yamaData.getYamaBossTemplate();
    const point = GameConfig.getPvePointTemplate(template?.pointId ?? 0);
    const skillList = yamaData.getSkillList();
    this.stageLabel.text = GameResource.getResource('第{0}首領　{1}', template?.stage ?? 1, point?.name ?? '');
    this.boss.setData(Object.assign(new RoleData(), { bodyAssets: point?.assets ?? 0, dir: 4 }), true);
    skills.visible = skillList.length > 0;
    skills.setData(skillList);
    this.drawTime();
    this.drawHurt();
    this.drawRank();
    this.showTip();
  }

  override showTip(): void {
    super.showTip();
    const { featureData, yamaTierData } = GameData;
    showRedDot(this.attackBtn, yamaTierData.bossMaxHurt <= 0);
    showRedDot(this.awardBtn, featureData.getFeature(HURT_AWARDS).displayTipNum > 0);
  }

  private drawHurt(): void {
    const { bossStage, bossMaxHurt } = this.yamaData;
    const next = YamaHurtAwardTemplate.getNextYamaHurtAwardTemplate(bossStage, bossMaxHurt);
    const best = GameResource.getResource('單次最高傷害　<#o>{0}<#n>', GameResource.getFcNumber(bossMaxHurt));
    const goal = next
      ? GameResource.getResource('達到<#o>{0}<#n>傷害可獲得', GameResource.getFcNumber(next.hurt))
      : '全部傷害獎勵已達成';
    writeIn(this.hurtBox, best, HEADING);
    this.drawAwards(this.hurtHint, this.hurtList, goal, next?.awards);
  }

  private drawRank(): void {
    const { rankType, yamaData } = this;
    const { type, myRank } = GameData.rankData;
    // The client holds one list at a time, and it may be another one.
    const rank = type === rankType ? myRank : 0;
    const award = rank > 0 ? YamaBossAwardTemplate.getYamaBossAwardTemplate(yamaData.bossStage, rank) : null;
    const place = rank > 0 ? GameResource.getResource('第{0}名', rank) : '暫無';
    writeIn(this.rankLine, GameResource.getResource('我的排名　<#o>{0}<#n>', place), HEADING);
    const none = this.attackBtn.visible ? '暫無排名，請前往挑戰' : '暫無排名';
    this.drawAwards(this.rankHint, this.rankList, award ? '當前排名可獲得' : none, award?.awards);
  }

  private drawAwards(hint: Box, list: AwardStrip, text: string, awards: readonly AwardItem[] = []): void {
    writeIn(hint, text, { on: 'dark', size: 22, color: onDark.soft });
    list.visible = awards.length > 0;
    list.setAwards(awards);
  }

  /** Until the damage is settled, or until the tree grows anew. */
  private drawTime(): void {
    const { time, attackBtn } = this;
    const { stage = 0, launchTime = 0 } = GameData.areaActivityData.getAreaActivity(ACTIVITY) ?? {};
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
