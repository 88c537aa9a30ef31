import {
  AwardBoxBar,
  BossStand,
  type BoxStop,
  CountDownView,
  LoadedRankStrip,
  SkillStrip,
  SkillView_90_80,
  showRedDot,
  WeatherView,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { SharpPlusBossAwardTemplate } from '@/conf/activity/SharpPlusBossAwardTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import { SharpPlusScoreView } from '../SharpPlusScoreView';
import type layout from './SharpPlusBossView.layout';

export interface HurtStop extends BoxStop {
  record: SharpPlusBossAwardTemplate;
}

export const BOSS_RANK = 52;
/** Snow falls around him. */
const WEATHER = 601;
/** His horns end below the points. */
const BOSS_TOP = 286;
const WAN = 10_000;
const BOX_STATES = { unreached: 'closed', due: 'due', received: 'taken' } as const;

export interface SharpPlusBossView extends Named<typeof layout> {}

/** The day's boss, and what the best damage of a single fight brings. */
export class SharpPlusBossView extends AbstractFullPopup {
  private readonly boss = new BossStand();
  private readonly skills = new SkillStrip(720, SkillView_90_80);
  private readonly bar = new AwardBoxBar<HurtStop>({ length: 648, shows: 'scrolling' });
  private readonly time = new CountDownView();

  override createChildren(): void {
    super.createChildren();
    this.addChildAt(new WeatherView(WEATHER), this.getChildIndex(this.bg) + 1);
    this.bossBox.top = BOSS_TOP;
    this.bossBox.addChild(this.boss);
    this.skillBox.addChild(this.skills);
    this.rankBox.addChild(new LoadedRankStrip([BOSS_RANK], { title: '傷害排行' }));
    this.scoreBox.addChild(new SharpPlusScoreView());
    this.awardPanel.addChild(this.bar);
    this.timeBox.addChild(this.time);
    // The board with the awards takes the place of the usual one.
    this.spoilsBox.visible = false;
    follow(this, GameData.sharpData, this.draw);
    this.draw();
  }

  private draw(): void {
    const { sharpData } = GameData;
    const { hurt } = sharpData;
    const boss = sharpData.getBoss();
    const element = boss?.getRecommendElement();
    const recommended = element ? `推薦屬性　<${element.color}>${element.name}<#n><br>${boss?.formation}` : '';
    this.stageLabel.text = GameConfig.getPvePointTemplate(sharpData.bossId)?.name ?? '';
    this.boss.show(boss?.assets ?? 0);
    this.skills.setData((boss?.skills ?? []).flatMap((id) => GameConfig.getSkillTemplate(id) ?? []));
    this.bar.setData(
      hurt,
      sharpData.getBossAwardTemplateList().map((record) => ({
        record,
        need: record.hurt,
        label: GameResource.getLongNumber(record.hurt, WAN),
        state: BOX_STATES[sharpData.getBossAwardState(record)],
      })),
    );
    const best = GameResource.fill('單次最高傷害　<#o>{0}<#n>', GameResource.getLongNumber(hurt));
    writeIn(this.hurtBox, best, { on: 'dark', font: 'title', size: 28 });
    this.recommendBg.visible = !!element;
    writeIn(this.recommendBox, recommended, { on: 'dark', size: 21, align: 'center', wraps: true });
    const hint = '按造成傷害的最高值領取獎勵　<#o>不限次數<#n>';
    writeIn(this.hintBox, hint, { on: 'dark', size: 22, color: onDark.soft, align: 'center' });
    showRedDot(this.attackBtn, hurt <= 0);
    this.drawTime();
  }

  /** Each day begins anew, but for the last one. */
  private drawTime(): void {
    const { stopTime = 0 } = GameData.activityData.getActivity(ActivityId.SHARP_PLUS) ?? {};
    const isLast = stopTime - DateUtil.now() < DAY;
    this.time.setData(
      DateUtil.getDailyZero(DateUtil.now() + DAY),
      isLast ? '剩餘時間：<#qg>{0}<#n>' : '<#qg>{0}<#n>後重置',
      null,
      null,
      skinUrl('veil'),
      { color: onDark.text },
    );
  }
}
