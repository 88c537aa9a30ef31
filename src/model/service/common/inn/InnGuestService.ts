import { GameConfig } from '@/conf/GameConfig';
import { InnPoint } from '@/conf/inn/InnConstants';
import { Service } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { chance } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { InnData } from '@/model/meta/inn/InnData';
import { type GuestRecord, GuestStatus } from '@/model/meta/inn/InnGuestData';
import { InnRole } from '@/model/meta/inn/InnRole';
import type { InnChair } from '@/model/meta/inn/InnTable';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { InnQueueService } from './InnQueueService';
import { canAsk, getDoor, INN_RO, isQuestDone, walk, watched } from './room';

const { COMING, QUEUED, TO_CHAIR, WAITING, ORDERING, HUNGRY, EATING, TO_COUNTER, PAYING, LEAVING } = GuestStatus;

/** So long a guest waits to be asked. The one of the guide waits for the player. */
const PATIENCE_MS = 120_000;
const GUIDE_PATIENCE_MS = 86_400_000;
const GUIDE_QUEST = 10000402;
const PAY_MS = 1000;
/** While nobody looks, all guests are served together, for so long in each round. The phone's radio rests in between. */
const ROUND_MS = 30_000;
const SERVING_MS = 5000;
/** The server had no chair for the head of the queue: he asks again after so long. */
const ASK_AGAIN_MS = 1000;

/** A waiter stays so long at a chair, and takes the order meanwhile. */
const AT_CHAIR_MS = 1000;
/** With so much time left, the pictures of his next action are fetched. */
const PRELOAD_MS = 300;
/** The chance that an idle waiter moves on, each second. */
const RESTLESS = 0.25;

type Wish = [wait: boolean, emptyTable: boolean, emptyChair: boolean];
/** Where an idle waiter looks for work, from the most useful to anywhere. */
const WISHES: Wish[] = [
  [true, true, true],
  [true, false, true],
  [false, false, true],
  [false, false, false],
];

const GUEST_LINES = 10201;
const TO_THE_COUNTER = 6;
/** Those who pay at the same time stand side by side. */
const PAY_PLACES = [
  { x: 0, y: 0 },
  { x: 46, y: 18 },
  { x: -30, y: 36 },
];

declare module '@/core/mvc' {
  interface Answers {
    4302: Pick<GuestRecord, 'id' | 'status'> & Partial<GuestRecord>;
    4321: Pick<GuestRecord, 'id' | 'mood'>;
  }
  interface Notifications {
    /** The guest who pays. */
    INN_CHECK_OUT: number;
  }
}

const isWaiting = (chair: InnChair | null) => chair?.guest?.innGuestData.status === WAITING;

/** Guests, and the waiters who serve them. The client tells when a step is done, and the server says which one is next. */
export class InnGuestService extends Service {
  private roundBegan = 0;
  /** Whose next step the server was asked for and hasn't told yet. */
  private asked = new Set<number>();

  override onRegister() {
    super.onRegister();
    this.onRpc(4302, this.setGuestStatusUpdate);
    this.onRpc(4321, this.setGuestMoodUpdate);
  }

  checkGuestStatus(): void {
    CallLater.add(this, this.doCheckGuestStatus);
  }

  /** The player takes a waiting guest's order himself. */
  takeOrder({ innGuestData }: InnRole): void {
    if (innGuestData.status !== WAITING) return;
    innGuestData.checkTime = 0;
    this.doCheckGuestStatus();
  }

  /** Opens the tables that the player owns, and gives those who sit their chairs. */
  checkInnTable(): void {
    const { innData } = GameData;
    for (const table of innData.tableList) table.available = innData.furnitureMap[table.furnitureId]?.level > 0;
    for (const guest of innData.guestList) {
      const chair = guest.innGuestData.isSeated && innData.getChair(guest.innGuestData.pointId);
      if (chair) chair.guest ??= guest;
    }
    this.checkGuestStatus();
  }

  doCheckGuestStatus(): void {
    if (!this.isServing()) return;
    const due: number[] = [];
    for (const guest of GameData.innData.guestList) {
      guest.move();
      if (guest.path || !this.isStepDone(guest)) continue;
      if (guest.innGuestData.status === LEAVING) GameData.innData.room?.playerExit(guest.id, true);
      else due.push(guest.id);
    }
    if (!due.length || !canAsk() || this.isAsked('updateGuestStatus', null)) return;
    this.asked = new Set(due);
    this.rpcOnce(INN_RO, 'updateGuestStatus', [due], null);
  }

  private isServing(): boolean {
    const now = DateUtil.now();
    if (now - this.roundBegan >= ROUND_MS) this.roundBegan = now;
    return GameData.uiStatus.isInInn || now - this.roundBegan < SERVING_MS;
  }

  /** A waiter who stands at the chair of a waiting guest takes his order. */
  checkWait({ innGuestData: errand, path }: InnRole): void {
    const { innData } = GameData;
    const chair = innData.getChair(errand.pathTo);
    if (path || !isWaiting(chair) || chair!.guest === innData.guideGuest) return;
    errand.waited = true;
    chair!.guest!.innGuestData.checkTime = 0;
    this.checkGuestStatus();
  }

  /** Waiters go from table to table. */
  waiterGuard(): void {
    const now = DateUtil.now();
    for (const waiter of GameData.innData.waiterList) {
      const errand = waiter.innGuestData;
      waiter.move();
      this.checkWait(waiter);
      if (errand.checkTime - now >= PRELOAD_MS) preloadNextAction(waiter);
      if (errand.checkTime > now || waiter.isPaused || waiter.path || chance() > RESTLESS) continue;
      errand.waited = false;
      const chair = WISHES.reduce<InnChair | null>((found, wish) => found ?? randomGuardChair(waiter, wish), null);
      if (chair) this.sendWaiter(waiter, chair);
    }
  }

  /** Of a guest who stands or sits. */
  private isStepDone({ innGuestData: stay }: InnRole): boolean {
    const { waiterList, openChairs, guestList } = GameData.innData;
    const now = DateUtil.now();
    if (stay.status === ORDERING) {
      const errands = waiterList.map(({ innGuestData }) => innGuestData);
      return !errands.some(({ pathTo, waited, checkTime }) => pathTo === stay.pointId && waited && checkTime > now);
    }
    if (stay.checkTime > now) return false;
    if (stay.status !== QUEUED) return true;
    const taken = guestList.filter(({ innGuestData: one }) => one.isSeated || one.status === TO_CHAIR);
    const free = openChairs.length - taken.length;
    return stay.queueOrder <= (GameData.uiStatus.isInInn ? Math.min(1, free) : free);
  }

  private setGuestStatusUpdate(record: Pick<GuestRecord, 'id' | 'status'>) {
    this.asked.delete(record.id);
    if (!this.asked.size) this.answered('updateGuestStatus');
    const guest = GameData.innData.room?.getPlayer(record.id);
    if (!(guest instanceof InnRole)) return;
    const { innData } = GameData;
    const stay = guest.innGuestData;
    const [oldChair, oldStatus] = [innData.getChair(stay.pointId), stay.status];
    const dish = GameConfig.getRecipesTemplate(stay.recipe, innData.inn.recipeInfo[stay.recipe] ?? 1);
    stay.setData(record);
    stay.checkTime = stay.pathTo = 0;

    // An answer may have been lost, so no step relies on the one before it.
    if (stay.status !== COMING && stay.status !== QUEUED) this.getService(InnQueueService).leaveQueue(guest);
    if (stay.isSeated) this.seat(guest);
    else if (oldChair?.guest === guest) oldChair.guest = null;
    if (innData.guideGuest === guest && stay.status !== WAITING) innData.guideGuest = null;

    const now = DateUtil.now();
    if (stay.status === QUEUED) this.queueUp(guest, oldStatus === QUEUED);
    else if (stay.status === WAITING) this.waitForWaiter(guest);
    else if (stay.status === ORDERING) stay.checkTime = now + PATIENCE_MS;
    else if (stay.status === HUNGRY) stay.checkTime = now + (dish?.cookTime ?? 0);
    else if (stay.status === EATING) stay.checkTime = now + watched(dish?.eatTime ?? 0);
    else if (stay.status === PAYING) this.pay(guest);
    else walk(guest, this.goalOf(guest) ?? guest, InnData.GROUND_SEAT);

    if (hasSomethingToSay(guest)) guest.sayAny(GUEST_LINES, false, stay.status);
    guest.update();
    this.checkGuestStatus();
  }

  private queueUp(guest: InnRole, wasTurnedBack: boolean) {
    if (wasTurnedBack) guest.innGuestData.checkTime = DateUtil.now() + ASK_AGAIN_MS;
    const queue = this.getService(InnQueueService);
    queue.faceQueue(guest);
    queue.checkQueueOrderList();
  }

  private seat(guest: InnRole) {
    const { pointId, status } = guest.innGuestData;
    const seat = GameData.innData.getChair(pointId)?.getTargetTemplate();
    if (!seat) return;
    // A hair nearer than the chair, so that he is drawn on it.
    guest.standAt({ x: seat.x, y: seat.y + 1, dir: seat.dir });
    guest.act(status === EATING ? 'eat' : 'sit');
    this.checkInnTable();
  }

  private waitForWaiter(guest: InnRole) {
    const { innData } = GameData;
    const isGuide = !innData.guideGuest && !isQuestDone(GUIDE_QUEST);
    guest.innGuestData.checkTime = DateUtil.now() + (isGuide ? GUIDE_PATIENCE_MS : PATIENCE_MS);
    if (isGuide) {
      innData.guideGuest = guest;
      GuideView.check();
    }
    const chair = innData.getChair(guest.innGuestData.pointId);
    if (chair) this.randomWaiterToChair(chair);
  }

  /** Sends the first waiter who isn't wanted elsewhere. */
  private randomWaiterToChair(chair: InnChair): void {
    const { innData } = GameData;
    if (chair.guest === innData.guideGuest) return;
    const waiter =
      innData.waiterList.find(({ innGuestData }) => innGuestData.pathTo === chair.pointId) ??
      innData.waiterList.find(({ innGuestData }) => !isWaiting(innData.getChair(innGuestData.pathTo)));
    if (waiter) this.sendWaiter(waiter, chair);
  }

  private sendWaiter(waiter: InnRole, { pointId }: InnChair) {
    const errand = waiter.innGuestData;
    const place = GameData.innData.getChair(pointId)!.getWaiterTemplate();
    const way = walk(waiter, place, InnData.GROUND_SEAT) ? waiter.getWalkTime(waiter.pathLen) : 0;
    errand.pathTo = pointId;
    errand.waited = false;
    errand.checkTime = DateUtil.now() + way + watched(AT_CHAIR_MS);
    this.checkWait(waiter);
  }

  private pay(guest: InnRole) {
    guest.innGuestData.checkTime = DateUtil.now() + watched(PAY_MS);
    guest.act('stand');
    guest.turn(TO_THE_COUNTER);
    this.notify('INN_CHECK_OUT', guest.id);
  }

  /** Where a step that is a walk leads. */
  private goalOf({ id, innGuestData: { status, pointId } }: InnRole): { x: number; y: number } | null {
    if (status === TO_CHAIR) return GameConfig.getPvePointTemplate(pointId);
    if (status === LEAVING) return getDoor();
    const counter = status === TO_COUNTER && GameConfig.getPvePointTemplate(InnPoint.PAY);
    const aside = PAY_PLACES[id % PAY_PLACES.length];
    return counter ? { x: counter.x + aside.x, y: counter.y + aside.y } : null;
  }

  private setGuestMoodUpdate({ id, mood }: Pick<GuestRecord, 'id' | 'mood'>) {
    const guest = GameData.innData.room?.getPlayer(id);
    if (!(guest instanceof InnRole)) return;
    guest.innGuestData.mood = mood;
    guest.update();
  }
}

/** One who has had nothing to eat has nothing to praise. */
function hasSomethingToSay({ innGuestData: { status, isAngry } }: InnRole): boolean {
  return status === QUEUED || status === EATING || (!isAngry && (status === TO_COUNTER || status === LEAVING));
}

function randomGuardChair(waiter: InnRole, [wait, emptyTable, emptyChair]: Wish): InnChair | null {
  const { tableList, guideGuest } = GameData.innData;
  const chairs = tableList
    .filter((table) => table.available && !(emptyTable && table.haveWaiter()))
    .flatMap(({ chairList }) => chairList)
    .filter((chair) => chair.pointId !== waiter.innGuestData.pathTo && (!guideGuest || chair.guest !== guideGuest))
    .filter((chair) => !(emptyChair && chair.haveWaiter()) && (!wait || isWaiting(chair)));
  return ArrayUtil.getRandom(chairs) ?? null;
}

/** Nobody needs pictures of an inn that he isn't in. */
function preloadNextAction({ bodyAssets, path }: InnRole): void {
  const url = GameData.uiStatus.isInInn && GameConfig.getAssetsTemplate(bodyAssets)?.url;
  if (url) AssetsUtil.preLoadRoleAssets(url, path ? 'stand' : 'run');
}
