import { AwardBoxBar, CountDownView, Sparkles, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { FestivalBeast } from '@/model/meta/festival/FestivalBeast';
import type { FloorAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import type { BeastHit } from '@/model/service/activity/festival/FestivalBeastService';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import type { AwardStop } from '../../shared/stops';
import { BeastAwardAlerts } from './BeastAwardAlerts';
import { BeastFightView, type Faced } from './BeastFightView';
import { FestivalMonsterItemView } from './FestivalMonsterItemView';
import type layout from './FestivalMonsterView.layout';

const HUB = [50181901, 50181902, 50181903];
/** Of the beast's feet, from the foot of the stage, and its size: on the lowest stage and the tallest. */
const FEET = [424, 500];
const SIZE = [0.98, 1.2];
/** From its feet to the middle of its body. */
const MIDDLE = 210;
const BURST = { x: 210, y: 190 };
const FIRST_NUMBER = -330;
const NUMBERS = 'ui/number/white_red_80.png';

/** By the firecracker. Any other bursts without a picture. */
const bursts: Record<number, string[]> = {
  36207001: ['firework_normal_slow_002', 'firework_normal_slow_004'],
  36207002: ['firework_normal_006'],
  36207003: [1, 2, 3, 4, 5, 7].map((i) => `firework_normal_00${i}`),
};

const alerts = new BeastAwardAlerts('挑戰年獸獲得：');

export interface FestivalMonsterView extends Named<typeof layout> {}

/** The new year's beast, at which the player throws firecrackers. Raises "BANGER_SELECT", and "E_CLICK" with the stop of an award. */
export class FestivalMonsterView extends BeastFightView {
  /** As the page shows it: the beast falls and gets up a moment after the blow that the record knows of. */
  isWeak = false;
  /** Firecrackers throw themselves. */
  isAuto = false;
  protected readonly alerts = alerts;
  private beast: FestivalBeast | null = null;
  private bangers: readonly number[] = [];
  private stageBar!: AwardBoxBar<AwardStop<FloorAward>>;

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(ActivityId.FESTIVAL_BEAST);
    const time = this.timeBox.addChild(new CountDownView());
    if (activity?.isRunning()) time.setData(activity.stopTime, '剩餘時間：<#qg>{0}<#n>');
    this.bangerList.itemRender = FestivalMonsterItemView;
    this.lightBg.addChild(
      Sparkles.shop({ x: -300, y: -260, width: 600, height: 420, number: 14, seed: ActivityId.FESTIVAL_BEAST }),
    );
    for (const id of HUB) GameData.featureData.getFeature(id).onUpdate(this, this.drawTip);
  }

  override layout(): void {
    super.layout();
    this.placeBeast(FEET, SIZE);
    this.lightBg.y = this.roleFootImg.y - MIDDLE;
    const { height } = this.stageBox;
    this.stageBar ??= this.stageBox.addChild(new AwardBoxBar({ length: height, upright: true, badge: '已擊退' }));
    this.stageBar.fit(height);
  }

  setData(beast: FestivalBeast | null): void {
    this.beast = beast;
    follow(this, beast, this.refresh);
    if (!beast) return;
    const hasChanged = this.isWeak !== beast.monsterWeak;
    this.isWeak = beast.monsterWeak;
    if (hasChanged) this.figure.act(this.restingAct);
    this.refresh();
  }

  /** Draws all but what a firecracker has done that is still in the air. */
  refresh(): void {
    if (!this.beast) return;
    this.draw();
    this.drawBoss();
    if (!this.isThrowing) this.drawBlow();
  }

  cellOf(bangerId: number): FestivalMonsterItemView | null {
    const cells = this.bangerList.cells as FestivalMonsterItemView[];
    return cells.find((cell) => cell.bangerId === bangerId) ?? cells[0] ?? null;
  }

  /** Throws a firecracker at the beast, and shows what it does there. `landed` runs after that. */
  throwBanger(hit: BeastHit, landed: () => void): void {
    const cell = this.cellOf(hit.fireItemId);
    if (hit.kill) this.drawBoss();
    if (hit.changeWeak) this.comboTextBg.visible = false;
    if (!cell) return;
    this.throwItem(cell, hit.fireItemId, () => {
      this.showEff(hit);
      landed();
    });
  }

  /** It has fallen, or is on its feet again. */
  setWeak(isWeak: boolean): void {
    this.isWeak = isWeak;
    this.refresh();
  }

  protected get faced(): Faced {
    const { beast: record } = GameData.festivalData;
    return {
      id: record.getCurrMonsterFloor(),
      hp: record.monsterHp,
      beastOf: (id) => record.getMonsterById(id),
    };
  }

  protected get restingAct(): string {
    return this.isWeak ? 'weak' : 'stand';
  }

  private draw(): void {
    const { attBtn, comboBtn, isWeak, isAuto, beast: record } = this;
    if (!record) return;
    const { itemData } = GameData;
    const hasBanger = record.monsterAttItems.some((id) => itemData.getItemNum(id) > 0);
    // Each cell follows its item by itself.
    if (record.monsterAttItems !== this.bangers) {
      this.bangers = record.monsterAttItems;
      const items = this.bangers.map((id) => itemData.getDefaultItem(id));
      this.bangerList.array = items;
      follow(this, items, this.draw);
    }
    attBtn.visible = this.autoBox.visible = !isWeak;
    comboBtn.visible = this.comboTextBg.visible = this.weakLabel.visible = isWeak;
    attBtn.label = isAuto ? '取消使用' : '投擲爆竹';
    attBtn.skin = skinUrl(isAuto ? 'buttonSecondary' : 'buttonPrimary');
    showRedDot(attBtn, hasBanger && !isAuto);
    showRedDot(comboBtn, hasBanger);
    if (isWeak) this.drawChance(record);
    this.drawTip();
  }

  private drawChance({ monsterWeakComboCount, monsterComboRate }: FestivalBeast): void {
    const rate = monsterWeakComboCount ? Math.round(monsterComboRate * 100) : 100;
    const chance = GameResource.fill('<#g>{0}%<#n>機率再次獲得追擊機會', rate);
    writeIn(this.comboText, chance, { on: 'dark', size: 22, color: onDark.text, align: 'center' });
  }

  private drawTip(): void {
    const { giftBtn, exchangeBtn, rankBtn } = this;
    for (const [i, button] of [giftBtn, exchangeBtn, rankBtn].entries())
      showRedDot(button, GameData.featureData.getFeature(HUB[i]).displayTipNum > 0);
  }

  /** What firecrackers have done: the beast's life, and the awards on the bar. */
  private drawBlow(): void {
    const { beast: record } = this;
    this.drawHp();
    if (record) this.drawAwards(this.stageBar, record.monsterFloor, record.monsterStageAwardList);
  }

  private showEff(hit: BeastHit): void {
    const { figure } = this;
    const { changeWeak, weak, rate, fireItemId, hurts, awards } = hit;
    this.drawBlow();
    if (weak && changeWeak) figure.act('hurt', 'dead', 'weak');
    else if (changeWeak) figure.act('weakHurt', 'rise', 'stand');
    else if (weak) figure.act('weakHurt', 'weak');
    else figure.act('hurt', 'stand');
    this.burst('hurt_fire_8');
    const names = bursts[fireItemId];
    for (let i = names ? hurts.length : 0; i > 0; i--) {
      const [x, y] = [BURST.x, BURST.y].map((far) => DataUtil.random(-far, far));
      this.burst(names[DataUtil.random(0, names.length - 1)], x, y);
    }
    this.showHurts(hurts, FIRST_NUMBER, NUMBERS, rate);
    this.tellAwards(awards);
  }
}
