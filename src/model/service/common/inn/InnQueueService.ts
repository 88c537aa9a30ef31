import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { GuestTemplate } from '@/conf/inn/GuestTemplate';
import { InnFeature, InnRoleType } from '@/conf/inn/InnConstants';
import { InnQueueTemplate } from '@/conf/inn/InnQueueTemplate';
import { Service } from '@/core/mvc';
import { chance } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { GuestRecord } from '@/model/meta/inn/InnGuestData';
import { InnRole } from '@/model/meta/inn/InnRole';
import { DataUtil } from '@/utils/DataUtil';
import { DateUtil } from '@/utils/DateUtil';
import { canAsk, getDoor, INN_RO, walk } from './room';

const LONGEST_QUEUE = 9;
/** Percent of the chairs from which on nobody comes, and the seconds between two guests. */
const USUAL_PACE = 2803;
/** The least and the most ms between two guests while hawking lasts. */
const HAWKING_PACE = 2809;
/** The server has so long to answer before it is asked again. */
const ANSWER_MS = 3000;
/** Each moves up a moment after the one before him. */
const STEP_GAP_MS = [100, 300] as const;

declare module '@/core/mvc' {
  interface Answers {
    4301: GuestRecord[];
    4333: null; // no guest comes this time
  }
}

/** Guests on their way in: when they come, and how they queue. */
export class InnQueueService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4301, this.setGuestRefresh);
    this.onRpc(4333, this.setGuestRefreshErr);
  }

  /** Asks for new guests when it is time. */
  doCheckRefreshGuest(): void {
    const { inn } = GameData.innData;
    if (!GameData.featureData.isFeatureOpen(InnFeature.INN) || !canAsk()) return;
    const now = DateUtil.now();
    const isHawking = inn.yaoheFinishTime >= now;
    const [percent, seconds] = ConstantTemplate.getValueList(USUAL_PACE);
    const { key: least, value: most } = ConstantTemplate.getKeyValue(HAWKING_PACE);
    const cycle = isHawking ? DataUtil.random(least, most) : seconds * 1000;
    const last = this.lastOrder;

    if (!isHawking && this.calcGuestRate() >= percent / 100) inn.guestRefreshTime = now;
    else if (inn.guestRefreshTime + cycle > now) return;
    else if (last >= LONGEST_QUEUE) inn.guestRefreshTime = now;
    else if (isHawking && last && chance() > GuestTemplate.GUEST_REFRESH_RATE[last]) inn.guestRefreshTime += cycle;
    else {
      this.rpc(INN_RO, 'refreshGuest');
      // After a sleep the old time lies far back, and the server would be asked each second until it answers.
      inn.guestRefreshTime = Math.max(inn.guestRefreshTime, now - cycle) + ANSWER_MS;
    }
  }

  /** Lets those in whose time has come, as far as the queue has room. */
  checkWaitGuest(): void {
    const { innData } = GameData;
    const now = DateUtil.now();
    const due = innData.waitGuestList.filter(({ innGuestData }) => innGuestData.statusUpdateTime < now);
    const coming = due.slice(0, Math.max(0, LONGEST_QUEUE - this.lastOrder));
    innData.waitGuestList = innData.waitGuestList.filter((guest) => !coming.includes(guest));
    for (const guest of coming) {
      guest.initPosition(getDoor() ?? guest);
      innData.room?.playerEnter(guest);
      this.sendToPlace(guest, this.lastOrder + 1);
    }
  }

  /** Whoever has room before him moves up. */
  checkQueueOrderList(): void {
    const { innData } = GameData;
    for (const guest of innData.queueList) {
      const { queueOrder, queueNextMoveTime } = guest.innGuestData;
      const next = innData.getNextQueueOrder(queueOrder);
      if (next && queueNextMoveTime <= DateUtil.now()) this.sendToPlace(guest, next);
    }
  }

  leaveQueue({ innGuestData }: InnRole): void {
    if (!innGuestData.queueOrder) return;
    delete GameData.innData.queueDic[innGuestData.queueOrder];
    innGuestData.queueOrder = 0;
    this.refreshQueueMoveTime();
  }

  faceQueue(guest: InnRole): void {
    const place = InnQueueTemplate.getPosTemplate(GameData.innData.inn.skin, this.lastOrder || 1);
    if (place) guest.turn(place.dir);
  }

  private get lastOrder(): number {
    return GameData.innData.getLastQueueGuest()?.innGuestData.queueOrder ?? 0;
  }

  /** The share of the chairs on which somebody sits. */
  private calcGuestRate(): number {
    const { openChairs } = GameData.innData;
    return openChairs.length ? openChairs.filter(({ guest }) => guest).length / openChairs.length : 0;
  }

  private sendToPlace(guest: InnRole, order: number) {
    const { queueDic, inn } = GameData.innData;
    delete queueDic[guest.innGuestData.queueOrder];
    queueDic[order] = guest;
    guest.innGuestData.queueOrder = order;
    walk(guest, InnQueueTemplate.getPosTemplate(inn.skin, order) ?? guest);
  }

  private refreshQueueMoveTime() {
    let time = DateUtil.now();
    for (const { innGuestData } of GameData.innData.queueList) {
      innGuestData.queueNextMoveTime = time;
      time += DataUtil.random(...STEP_GAP_MS);
    }
  }

  private setGuestRefresh(records: GuestRecord[] = []) {
    const { innData } = GameData;
    for (const record of records) {
      const guest = Object.assign(new InnRole(), { id: record.id, pointType: InnRoleType.GUEST });
      guest.dress(GameConfig.getGuestTemplate(record.templateId)?.assets ?? 0);
      guest.innGuestData.setData(record);
      innData.waitGuestList.push(guest);
    }
    innData.inn.guestRefreshTime = DateUtil.now();
  }

  private setGuestRefreshErr() {
    GameData.innData.inn.guestRefreshTime = DateUtil.now();
  }
}
