import { BossStand, CountDownView, SkillStrip, SkillView_90_80, SpoilsBoard, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { WarriorUpBossAwardTemplate } from '@/conf/summon/WarriorUpBossAwardTemplate';
import { WarriorUpBossRankTemplate } from '@/conf/summon/WarriorUpBossRankTemplate';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import { WarriorUpBossRankPanelView } from './WarriorUpBossRankPanelView';
import type layout from './WarriorUpBossView.layout';

const SKILL_VIEW_MAX_NUM = 6;
const TIME_GROUND = 'ui/custom/time_bg_gray.png';

export interface WarriorUpBossView extends Named<typeof layout> {}

/** The boss of a theme: his skills, what the player has done to him, and what that brings. */
export class WarriorUpBossView extends AbstractFullPopup {
  private readonly boss = new BossStand();
  private readonly skills = new SkillStrip(720, SkillView_90_80);
  private readonly spoils = new SpoilsBoard();
  private readonly time = new CountDownView();

  constructor(readonly upType: WarriorUpType) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { upType, time } = this;
    this.bg.skin = AssetsUtil.getUIBgUrl(`warriorup${upType.templateId}/warrior_up_boss_bg.jpg`);
    this.bossBox.addChild(this.boss);
    this.skillBox.addChild(this.skills);
    this.spoilsBox.addChild(this.spoils);
    this.rankBox.addChild(new WarriorUpBossRankPanelView());
    this.timeBox.addChild(time);
    time.setData(upType.getActivity()?.stopTime ?? 0, '剩餘時間：<#qg>{0}<#n>', null, null, TIME_GROUND);
    follow(this, upType, this.draw);
    this.draw();
  }

  private draw(): void {
    const { upType, spoils } = this;
    const { templateId, bossId, hurt, rank } = upType;
    const boss = GameConfig.getWarriorUpBossTemplate(bossId);
    const point = GameConfig.getPvePointTemplate(boss?.pointId ?? 0);
    const place = WarriorUpBossRankTemplate.getAwardListByType(templateId).find(
      ({ rank: [first, last] }) => rank >= first && (last < 0 || rank <= last),
    );
    this.stageLabel.text = point?.name ?? '';
    this.boss.show(point?.assets ?? 0);
    this.skills.setData(
      (boss?.skills ?? []).slice(0, SKILL_VIEW_MAX_NUM).flatMap((id) => GameConfig.getSkillTemplate(id) ?? []),
    );
    spoils.setHurt(hurt, WarriorUpBossAwardTemplate.getNextAwardTemplate(templateId, hurt));
    spoils.setRank(rank, (rank > 0 && place) || null, upType.isRunning());
    const awards = upType.getBossHurtAwardListByTypeAndDay();
    showRedDot(
      this.awardBtn,
      awards.some((award) => upType.getHurtState(award) === 'due'),
    );
  }
}
