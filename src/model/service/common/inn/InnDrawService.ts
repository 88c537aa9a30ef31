import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { JADE } from '@/conf/goods';
import { INN_COPPER, InnFeature } from '@/conf/inn/InnConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertVipPrivilegeView, type Goods, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Cd } from '@/model/meta/profile/Cd';
import { CallLater } from '@/utils/CallLater';
import { GameResource } from '@/utils/GameResource';
import { INN_RO } from './room';

/** The most paid copper draws of a day, and by how much all after the first one cost more. */
const [MOST_COPPER_DRAWS, PRICE_RISE] = [2811, 2812];

/** What a draw has brought. Free ones don't count towards the day's stages. */
export interface InnDraw {
  awards: Goods[];
  drawStage?: number;
}

declare module '@/core/mvc' {
  interface Answers {
    4340: InnDraw; // paid in jade
    4345: InnDraw; // paid in copper
  }
  interface Notifications {
    INN_DRAW: Goods[];
  }
}

const counters = () => [CounterId.INN_JADE_DRAWS, CounterId.INN_COPPER_DRAWS].map((id) => GameData.profile.getCd(id));

/** The lucky draw, for jade or for the inn's own copper. */
export class InnDrawService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4340, this.setInnDrawAward);
    this.onRpc(4345, this.setInnDrawAwardNotDiamond);
  }

  override onInitialize() {
    super.onInitialize();
    for (const cd of counters()) cd.onUpdate(this, this.checkInnDrawTip);
    this.checkInnDrawTip();
  }

  /** Draws once: free of charge, or for what the counter's further draws cost. */
  innDraw(counter: number): void {
    const cd = GameData.profile.getCd(counter);
    if (cd.getValue() <= 0) {
      if (this.getDrawsLeft(counter) <= 0) {
        if (counter === CounterId.INN_JADE_DRAWS) alertDrawLimit(cd);
        else TipsView.showAlert('今日次數已達上限');
        return;
      }
      if (!GameUtil.checkItemConsume(this.getDrawPrice(counter), true, true)) return;
    }
    this.rpcOnce(INN_RO, 'innDraw', [counter]);
  }

  /** Draws that this day still sells. */
  getDrawsLeft(counter: number): number {
    const cd = GameData.profile.getCd(counter);
    const most =
      counter === CounterId.INN_JADE_DRAWS ? cd.getVipBuyCount() : ConstantTemplate.getIntValue(MOST_COPPER_DRAWS);
    return most - cd.getBuyCount();
  }

  /** What the next one costs when no free one is left. */
  getDrawPrice(counter: number): Goods {
    const bought = GameData.profile.getCd(counter).getBuyCount();
    if (counter === CounterId.INN_JADE_DRAWS) return { id: JADE, num: FormulaUtil.evalInnDrawGold(bought) };
    const { drawConsume = 0 } = GameData.innData.inn.getTemplate() ?? {};
    const rise = bought ? ConstantTemplate.getNumberValue(PRICE_RISE) : 1;
    return { id: INN_COPPER, num: Math.floor(drawConsume * rise) };
  }

  /** The day's draws begin anew, also when the server's word of it leaves out the 0. */
  onDaily(): void {
    const { inn } = GameData.innData;
    inn.change({ drawStage: 0 });
    this.checkInnDrawTip();
  }

  checkInnDrawTip(): void {
    CallLater.add(this, this.doCheckInnDrawTip);
  }

  private setInnDrawAward(draw: Answers[4340]) {
    this.onDrawn(CounterId.INN_JADE_DRAWS, draw);
  }

  private setInnDrawAwardNotDiamond(draw: Answers[4345]) {
    this.onDrawn(CounterId.INN_COPPER_DRAWS, draw);
  }

  private onDrawn(counter: number, { awards, drawStage = 0 }: InnDraw) {
    this.answered('innDraw', counter);
    GameData.innData.inn.setData({ drawStage });
    this.notify('INN_DRAW', awards);
  }

  private doCheckInnDrawTip() {
    const free = counters().reduce((sum, cd) => sum + cd.getValue(), 0);
    GameData.featureData.getFeature(InnFeature.DRAW).setTipNum(free);
  }
}

/** No more draws for jade today, and the VIP level that has more. */
function alertDrawLimit(cd: Cd): void {
  const vip = GameUtil.shTextOn() ? null : cd.getVipLimitTemplate();
  if (!vip) {
    TipsView.showAlert('今日次數已達上限');
    return;
  }
  const centred = (text: string, contentFontSize: number) =>
    Object.assign(new AlertContext(text, null, null, 'center'), { contentFontSize });
  const hint = '啟動<rt:path,vipPower>{0}</rt>招財次數<#o>+{1}<#n>';
  AlertVipPrivilegeView.alert(
    centred('<#c>(今日招財次數已用盡)<#n>', 26),
    centred(GameResource.fill(hint, vip.name, cd.getVipLimitGain()), 22),
  );
}
