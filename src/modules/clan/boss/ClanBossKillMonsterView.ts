import { AwardStrip, hover, SkillStrip, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import type { ClanBossTemplate } from '@/conf/clan/clan';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Clan } from '@/model/meta/clan/Clan';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { Cd } from '@/model/meta/profile/Cd';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './ClanBossKillMonsterView.layout';
import { ClanBossKillRankPanelView } from './ClanBossKillRankPanelView';

const AWARD = 88;
const SKILLS = 340;
const FLOAT = { x: 0, y: 7, ms: 5200 };

export interface ClanBossKillMonsterView extends Named<typeof layout> {}

/** The beast that the clan wears down today, and the clans that have done most. */
export class ClanBossKillMonsterView extends AbstractFullPopup {
  readonly rankPanelView: ClanBossKillRankPanelView;
  bossTemplate: ClanBossTemplate | null = null;
  private readonly skills = new SkillStrip(SKILLS);
  private readonly awardList = new AwardStrip(AWARD);

  constructor(private readonly clan: Clan) {
    super();
    this.rankPanelView = new ClanBossKillRankPanelView(clan);
  }

  override createChildren(): void {
    super.createChildren();
    this.rankBox.addChild(this.rankPanelView);
    this.skillList.addChild(this.skills);
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    GameData.profile.commonData.onUpdate(this, this.drawHurt);
  }

  override layout(): void {
    super.layout();
    hover(this.bossImg, FLOAT);
  }

  init(): void {
    const boss = this.clan.getBossTemplate();
    this.bossTemplate = boss;
    this.drawHurt();
    if (!boss) return;
    this.bossImg.skin = AssetsUtil.getClanImgUrl(`boss/${boss.level}.png`);
    this.nameLabel.text = boss.name;
    this.textView.text = boss.desc;
    this.recommendText.text = GameResource.fill('推薦：{0}', boss.recommend);
    this.skills.setData(boss.getSkills());
    this.awardList.setAwards(boss.awards);
  }

  setAwardFeature(feature: Feature | null): void {
    const draw = () => showRedDot(this.awardBtn, !!feature?.displayTipNum);
    follow(this.awardBtn, feature, draw);
    draw();
  }

  setCd(cd: Cd | null): void {
    const draw = () => {
      if (!cd) return;
      this.cdLabel.text = GameResource.fill('今日剩餘挑戰：{0}', cd.getValue());
      showRedDot(this.attackBtn, cd.getValue() > 0);
    };
    follow(this.cdLabel, cd, draw);
    draw();
  }

  private drawHurt(): void {
    const hurt = GameResource.getLongNumber(GameData.profile.commonData.clanBossTotalAttHp);
    this.hurtLabel.text = GameResource.fill('我的累計傷害：{0}', hurt);
  }
}
