import { INN_COPPER, InnFeature } from '@/conf/inn/InnConstants';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { GuideView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Inn } from '@/model/meta/inn/Inn';
import { type FurnitureRecord, InnData } from '@/model/meta/inn/InnData';
import { InnOfflineAward } from '@/model/meta/inn/InnOfflineAward';
import type { Fields } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { INN_RO } from './room';

const GUIDE_INCOME = 13601;

/** Of anything but copper, furniture keeps what it makes in three days. */
const KEPT_MS = 3 * 86_400_000;

declare module '@/core/mvc' {
  interface Answers {
    4303: Fields<Inn>;
    /** Without `showFly` the player could carry no more copper. */
    4312: { furnitureList: FurnitureRecord[]; innVO: Fields<Inn>; showFly?: boolean };
    4330: number; // the inn's experience
    4332: number; // what lies in the till after an absence
    4335: Fields<InnOfflineAward>;
  }
  interface Notifications {
    /** The kind of income that was collected. */
    INN_INFO_AWARD_RECEIVE: number;
  }
}

/** What the inn earns: the money and the experience that guests leave, and what furniture makes by itself. */
export class InnTillService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4303, this.setInfoUpdate);
    this.onRpc(4312, this.setFurnitureAward);
    this.onRpc(4330, this.setExpUpdate);
    this.onRpc(4332, this.setOfflineCurrencyUpdate);
    this.onRpc(4335, this.setInnOfflineAward);
  }

  /** Collects one kind of income. */
  receiveFurnitureAward(kind: number): void {
    this.rpcOnce(INN_RO, 'receiveFurnitureAward', [kind]);
  }

  /** Whether there is income to collect, or enough of everything for the next level. */
  checkInnInfoTip(): void {
    CallLater.add(this, this.doCheckInnInfoTip);
  }

  checkFurnitureAward(): void {
    CallLater.add(this, this.doCheckFurnitureAward);
  }

  private setInfoUpdate(fields: Fields<Inn>) {
    const { inn } = GameData.innData;
    inn.change(fields);
    this.checkInnInfoTip();
  }

  private setExpUpdate(exp: number) {
    this.setInfoUpdate({ exp });
  }

  private setOfflineCurrencyUpdate(currency: number) {
    this.setInfoUpdate({ currency });
  }

  private setInnOfflineAward(record: Fields<InnOfflineAward>) {
    const award = new InnOfflineAward();
    award.setData({ ...record, show: false });
    GameData.innData.offlineAward = award;
  }

  private setFurnitureAward({ furnitureList = [], innVO, showFly }: Answers[4312]) {
    this.answered('receiveFurnitureAward');
    const { innData, profile } = GameData;
    const { inn } = innData;
    for (const record of furnitureList) {
      const furniture = innData.furnitureMap[record.templateId];
      if (!furniture) continue;
      // What was collected is gone, also when the record leaves it out.
      furniture.change({ award: null, ...record });
    }
    this.setInfoUpdate({ currency: 0, receiveType: 0, ...innVO });
    if (!showFly) TipsView.showAlert('當前銅錢已達上限！');
    else if (inn.receiveType) this.notify('INN_INFO_AWARD_RECEIVE', inn.receiveType);
    if (!profile.simpleData.isGuideFinish(GUIDE_INCOME) && innData.addFlag(InnData.FLAG_INCOME_TAKEN))
      GuideView.check();
  }

  private doCheckInnInfoTip() {
    const { inn } = GameData.innData;
    const level = inn.getTemplate();
    const canRise = !!level?.getNextTemplate() && inn.exp >= level.exp && GameUtil.checkItemConsumeList(level.consumes);
    if (canRise) {
      inn.addFlag(Inn.FLAG_CAN_UPGRADE);
      GuideView.check();
    } else inn.removeFlag(Inn.FLAG_CAN_UPGRADE);
    GameData.featureData.getFeature(InnFeature.INCOME).setTipNum(Number(inn.checkShowTip()) + Number(canRise));
  }

  private doCheckFurnitureAward() {
    const { innData } = GameData;
    const now = DateUtil.now();
    for (const furniture of innData.furnitureList) {
      const { awardItem, awardTime = 0 } = furniture.getLevelTemplate() ?? {};
      const cycles = Math.floor((now - furniture.lastAwardTime) / awardTime);
      if (!awardItem || awardTime <= 0 || cycles < 1) continue;
      const most = awardItem.id === INN_COPPER ? Number.POSITIVE_INFINITY : (awardItem.num * KEPT_MS) / awardTime;
      const num = Math.floor(Math.min(most, awardItem.num * cycles + (furniture.award?.num ?? 0)));
      furniture.lastAwardTime = now;
      furniture.award = num > 0 ? AwardItem.createBy(awardItem.id, num) : null;
      furniture.update();
    }
    innData.checkFurnitureAward();
    this.checkInnInfoTip();
  }
}
