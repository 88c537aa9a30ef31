import { AwardBoxBar, ConsumeView, CountDownView, CurrencyView, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TextUtil } from '@/media/TextUtil';
import type { MonsterData } from '@/model/meta/activity/MonsterData';
import type { FloorAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { MONSTER_CHARM, type MonsterHit } from '@/model/service/activity/festival/MonsterService';
import type { AwardStop } from '../../../shared/stops';
import { BeastAwardAlerts } from '../BeastAwardAlerts';
import { BeastFightView, type Faced } from '../BeastFightView';
import type layout from './MonsterAttView.layout';

/** Of the beast's feet, from the foot of the stage, and its size: on the lowest stage and the tallest. */
const FEET = [430, 444];
const SIZE = [0.94, 1.2];
const NUMBER_Y = -360;
const NUMBERS = { usual: 'ui/number/yellow_brown_80.png', critical: 'ui/number/white_red_80.png' };
/** Charms that fly at once stand for all of them. */
const MOST_CHARMS = 3;

const alerts = new BeastAwardAlerts('挑戰凶獸獲得：');

export interface MonsterAttView extends Named<typeof layout> {}

/** The beast that raids the server, attacked with one charm or ten. Raises "E_CLICK" with the stop of an award. */
export class MonsterAttView extends BeastFightView {
  protected readonly alerts = alerts;
  protected readonly restingAct = 'stand';
  private readonly stageBar = new AwardBoxBar<AwardStop<FloorAward>>({
    length: 664,
    shows: 'scrolling',
    badge: '已擊敗',
  });

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(ActivityId.MONSTER);
    const time = this.timeBox.addChild(new CountDownView());
    if (activity?.isRunning()) time.setData(activity.stopTime, '剩餘時間：<#qg>{0}<#n>');
    this.itemBox.addChild(new CurrencyView()).itemId = MONSTER_CHARM;
    this.stagePanel.addChild(this.stageBar);
    GameData.itemData.getDefaultItem(MONSTER_CHARM).onUpdate(this, this.draw);
    for (const [box, num] of [
      [this.oneCostBox, 1],
      [this.tenCostBox, 10],
    ] as const) {
      const cost = box.addChild(new ConsumeView(TextUtil.colorDarkMap, onDark.text));
      cost.setData([ConsumeItem.createBy(MONSTER_CHARM, num)]);
      cost.centerX = cost.centerY = 0;
    }
  }

  override layout(): void {
    super.layout();
    this.placeBeast(FEET, SIZE);
  }

  setData(data: MonsterData | null): void {
    follow(this, data, this.refresh);
    if (data) this.refresh();
  }

  refresh(): void {
    this.draw();
    this.drawBoss();
    if (!this.isThrowing) this.drawBlow();
  }

  attack(hit: MonsterHit): void {
    const { rate, hurt, awards, count } = hit;
    const button = count > 1 ? this.tenBtn : this.oneBtn;
    if (hit.kill) this.drawBoss();
    for (let i = Math.min(count, MOST_CHARMS) - 1; i > 0; i--) this.throwItem(button, MONSTER_CHARM, () => {});
    this.throwItem(button, MONSTER_CHARM, () => {
      this.drawBlow();
      this.figure.act('hurt', 'stand');
      this.burst('hurt_fire_8');
      if (hurt > 0) this.showHurts([hurt], NUMBER_Y, rate > 1 ? NUMBERS.critical : NUMBERS.usual, rate);
      this.tellAwards(awards);
    });
  }

  protected get faced(): Faced {
    const { monsterData: data } = GameData.profile.activityData;
    return { id: data.getCurrLevel(), hp: data.monsterHp, beastOf: (id) => data.getMonsterById(id) };
  }

  private draw(): void {
    const held = GameData.itemData.getItemNum(MONSTER_CHARM);
    showRedDot(this.oneBtn, held >= 1);
    showRedDot(this.tenBtn, held >= 10);
  }

  private drawBlow(): void {
    const { monsterLevel, stageAwardList } = GameData.profile.activityData.monsterData;
    this.drawHp();
    this.drawAwards(this.stageBar, monsterLevel, stageAwardList);
  }
}
