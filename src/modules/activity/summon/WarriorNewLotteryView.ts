import { CountDownView, describeCard, Showcase, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark, onPaper } from '@/component/layout/tokens';
import { Dispatcher, type Rect, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { WarriorLottery } from '@/model/meta/summon/WarriorLottery';
import { TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import type { GuideClient } from '@/view/GuideClient';
import { DrawCostView } from './DrawCostView';
import { PoolView } from './PoolView';
import type layout from './WarriorNewLotteryView.layout';

const SHOWN_FORM = 51040;
const GUIDE_TO_DRAW = 13704;

export interface WarriorNewLotteryView extends Named<typeof layout> {}

/** The pool of a new player, with so many draws for so many days. "E_FAST_LOTTERY" asks for all that are left. */
export class WarriorNewLotteryView extends PoolView implements GuideClient {
  private readonly fastCost = new DrawCostView();
  private readonly timeView = Object.assign(new CountDownView(), { anchorX: 0 });

  override createChildren(): void {
    super.createChildren();
    const showcase = new Showcase({ describe: describeCard, scenery: false, offsetType: 'lotteryInfo' });
    this.bgView.addChild(showcase).setData([GameData.warriorData.formMap[SHOWN_FORM]]);
    this.timeBg.addChild(this.timeView);
    this.fastCostBox.addChild(this.fastCost);
    this.fastBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_FAST_LOTTERY', this.lottery.restCount));
  }

  override setLottery(lottery: WarriorLottery): void {
    super.setLottery(lottery);
    const { days } = lottery.getTemplate();
    this.timeBg.visible = days >= 0;
    const end = DateUtil.getDailyZero(GameData.profile.createTime) + days * DAY;
    const format = (left: number) => DateUtil.formatTime(left, '{{D}天}{hh}:{mm}:{ss}');
    this.timeView.setData(end, '剩餘時間：<#qg>{0}<#n>', format, null, skinUrl('veil'), { color: onDark.text });
  }

  getGuideList(): number[] {
    return [GUIDE_TO_DRAW];
  }

  getGuideTarget(): Sprite | null {
    return GameData.lotteryData.canMakeFirstDraw() ? this.oneBtn : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  protected override draw(): void {
    super.draw();
    const { restCount, sureCount } = this.lottery;
    const rest = GameResource.fill('剩餘召喚次數：<#c>{0}<#n>/{1}', restCount, this.lottery.getTemplate().count);
    const headline = sureCount <= restCount ? this.sureText('<#o>極品<#n>夥伴') : '初入江湖，<#o>良伴<#n>相隨';
    writeIn(this.nextAwardSp, headline, { font: 'title', size: 32, align: 'center' });
    writeIn(this.restSp, rest, { color: onPaper.soft, align: 'center' });
    this.fastBox.visible = restCount > 1 && restCount < TEN;
    showRedDot(this.fastBtn, this.invites(restCount));
  }

  protected override drawConsume(): void {
    super.drawConsume();
    this.fastCost.setCost(this.lottery.getCost(this.lottery.restCount));
  }

  /** Ten at once, or the last few. */
  protected invites(count: number): boolean {
    return count > 0 && count === Math.min(TEN, this.lottery.restCount) && this.lottery.holdsItemsFor(TEN);
  }
}
