/*
 * Keeps the inn's places, the figures that fill them and the waiters' rounds in step. An answer
 * from the server changes an InnProfession in innData; then the partners' waiter flags, the
 * figures in the scene and the tip for empty places follow, in that order. Apart from this,
 * waiterGuard and randomWaiterToChair choose who goes where and leave the rest to sendWaiter,
 * which writes target and time into the waiter's innGuestData. Later passes of waiterGuard and
 * checkWait read that errand, and a staff change replaces it.
 */
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature, InnPoint, InnRoleType } from '@/conf/inn/InnConstants';
import { GuideView } from '@/core/ui';
import { chance } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { InnData } from '@/model/meta/inn/InnData';
import { GuestStatus, InnGuestData } from '@/model/meta/inn/InnGuestData';
import { InnProfession, type ProfessionRecord } from '@/model/meta/inn/InnProfession';
import { InnRole } from '@/model/meta/inn/InnRole';
import type { InnChair } from '@/model/meta/inn/InnTable';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';
import { INN_RO } from './InnRoom';
import { InnTakeouts } from './InnTakeouts';

const { MANAGER, WAITER } = InnProfession;

const GUIDE_SECOND_WAITER = 12701;
/** The figure of a new waiter flies to his place first. */
const HIRE_FLIGHT_MS = 300;

const WAITER_SPEED = 1.1;
/** A waiter stays so long at a chair, and takes the order meanwhile. */
const AT_CHAIR_MS = 1000;
/** The next free place is known only after the answer. */
const ANY_PLACE = null;
/** With so much time left, the pictures of his next action are fetched. */
const PRELOAD_MS = 300;
/** The chance that an idle waiter moves on, each second. */
const RESTLESS = 0.25;

/**
 * Each true narrows the search: the guest must be waiting, the table must have no waiter yet, the
 * chair itself must have none. A false asks nothing.
 */
type Wish = [wait: boolean, emptyTable: boolean, emptyChair: boolean];
/** Where an idle waiter looks for work, from the most useful to anywhere. */
const WISHES: Wish[] = [
  [true, true, true],
  [true, false, true],
  [false, false, true],
  [false, false, false],
];

declare module '@/core/mvc' {
  interface Answers {
    4304: ProfessionRecord; // a place that the server has changed
    4307: ProfessionRecord; // one that the player has
    4323: ProfessionRecord[]; // places that have opened
  }
  interface Notifications {
    INN_PROFESSION_UPDATE: InnProfession;
  }
}

const isWaiting = (chair: InnChair | null) => chair?.guest?.innGuestData.status === GuestStatus.WAITING;

/** The manager and the waiters: who they are, and where they go. */
export abstract class InnStaff extends InnTakeouts {
  override onRegister() {
    super.onRegister();
    this.onRpc(4304, this.setProfessionUpdate);
    this.onRpc(4307, this.setProfessionBattle);
    this.onRpc(4323, this.setProfessionRefresh);
  }

  abstract checkGuestStatus(): void;

  /** Puts a partner into a place; 0 frees it. */
  changeStaff({ type, pos }: InnProfession, warriorId: number): void {
    this.rpcOnce(INN_RO, 'professionBattle', [type, pos, warriorId], ANY_PLACE);
  }

  /** Whether a partner could fill an empty place. */
  checkProfessionTip(): void {
    GameUtil.addCallLater(this, this.doCheckProfessionTip);
  }

  /** A waiter who stands at the chair of a waiting guest takes his order. */
  checkWait({ innGuestData: errand, path }: InnRole): void {
    const { innData } = GameData;
    const chair = innData.getChair(errand.pathTo);
    // Nothing is taken while he still has a path, or from the guide's guest, who is left out
    // wherever this class picks a chair.
    if (path || !isWaiting(chair) || chair!.guest === innData.guideGuest) return;
    errand.waited = true;
    chair!.guest!.innGuestData.checkTime = 0;
    this.checkGuestStatus();
  }

  /** Makes the figures in the room those of the places. */
  protected refreshStaffAssets(): void {
    const { innData, warriorData } = GameData;
    const { scene } = this;
    if (!scene) return;
    // An empty role counts as staying, so nobody is sent out for it. The type matters: a waiter
    // who has become manager holds no WAITER place, so his old figure leaves first.
    const stays = (role: InnRole | null, type: number) => !role || innData.getProfessionByWarriorId(role.id, type);
    for (const waiter of innData.waiterList) if (!stays(waiter, WAITER)) scene.playerExit(waiter.id, true);
    if (!stays(innData.manager, MANAGER)) scene.playerExit(innData.manager!.id, true);
    // Emptied only after the exits, since these fields are what tells who stood in the room
    // before.
    innData.manager = null;
    innData.waiterList = [];
    for (const { active, type, warriorId } of innData.professionList) {
      const warrior = active && warriorData.getWarrior(warriorId);
      if (!warrior) continue;
      const role = this.putToWork(warrior, type);
      if (type === MANAGER) innData.manager = role;
      else innData.waiterList.push(role);
    }
  }

  protected checkProfessionWarriorList(): void {
    for (const warrior of GameData.warriorData.recruitedList) {
      if (GameData.innData.getProfessionByWarriorId(warrior.templateId, WAITER))
        warrior.addFlag(Warrior.FLAG_IS_WAITER);
      else warrior.removeFlag(Warrior.FLAG_IS_WAITER);
    }
  }

  /** Sends the first waiter who isn't wanted elsewhere. */
  protected randomWaiterToChair(chair: InnChair): void {
    const { innData } = GameData;
    if (chair.guest === innData.guideGuest) return;
    // A waiter already bound for this chair comes first, so that no second one is sent. Otherwise
    // it is the first in the list whose own target has no waiting guest, which includes one
    // without a target chair. If there is none, nobody goes for now.
    const waiter =
      innData.waiterList.find(({ innGuestData }) => innGuestData.pathTo === chair.pointId) ??
      innData.waiterList.find(({ innGuestData }) => !isWaiting(innData.getChair(innGuestData.pathTo)));
    if (waiter) this.sendWaiter(waiter, chair);
  }

  /** Waiters go from table to table. */
  protected waiterGuard(): void {
    const now = DateUtil.now();
    for (const waiter of GameData.innData.waiterList) {
      const errand = waiter.innGuestData;
      waiter.checkPosition();
      this.checkWait(waiter);
      if (errand.checkTime - now >= PRELOAD_MS) preloadNextAction(waiter);
      // A waiter whose time isn't up, who is paused or who still has a path takes no part in the
      // draw. Of those who are due, about one in four moves on in a pass, as the number drawn must
      // not exceed 0.25.
      if (errand.checkTime > now || waiter.isPaused || waiter.path || chance() > RESTLESS) continue;
      errand.waited = false;
      // A wish is tried only while none before it has found a chair, so a waiting guest wins over
      // an idle walk.
      const chair = WISHES.reduce<InnChair | null>((found, wish) => found ?? randomGuardChair(waiter, wish), null);
      if (chair) this.sendWaiter(waiter, chair);
    }
  }

  private sendWaiter(waiter: InnRole, { pointId }: InnChair) {
    const errand = waiter.innGuestData;
    const place = GameData.innData.getChair(pointId)!.getWaiterTemplate();
    // The time covers the way and the stay: a walk of 2400 ms sets checkTime 2400 + 1000 = 3400 ms
    // ahead. Where walk returns false, the way counts as 0 and the stay alone remains.
    const way = this.walk(waiter, place, InnData.GROUND_SEAT) ? waiter.getWalkTime(waiter.pathLen) : 0;
    errand.pathTo = pointId;
    errand.waited = false;
    errand.checkTime = DateUtil.now() + way + AT_CHAIR_MS;
    // Needs the new pathTo, and waited already reset, since it may set it to true at once. For a
    // waiter with a path it returns early, and waiterGuard asks again on later passes.
    this.checkWait(waiter);
  }

  private putToWork(warrior: Warrior, type: number): InnRole {
    const scene = this.scene!;
    const isManager = type === MANAGER;
    const known = scene.getPlayer(warrior.templateId);
    const role = known instanceof InnRole ? known : Object.assign(new InnRole(), { id: warrior.templateId });
    role.setPath(null);
    role.pointType = isManager ? InnRoleType.MANAGER : InnRoleType.WAITER;
    role.name = GameConfig.getStaffTemplate(type)?.name ?? '';
    role.speed = WAITER_SPEED;
    // Path and errand start afresh even for a figure that was there already, so after a staff
    // change the waiters have forgotten their chairs.
    role.innGuestData = new InnGuestData();
    role.dress(warrior.getAssets());
    if (role === known) role.update();
    else {
      role.initPosition(GameConfig.getPvePointTemplate(isManager ? InnPoint.MANAGER : InnPoint.WAITERS) ?? role);
      scene.playerEnter(role);
    }
    return role;
  }

  private setProfessionUpdate(record: ProfessionRecord) {
    GameData.innData.setProfession(record).update();
    this.onStaffChange();
  }

  private setProfessionBattle(record: ProfessionRecord) {
    this.answered('professionBattle');
    const { innData, profile } = GameData;
    const place = innData.professionMap[InnProfession.keyOf(record)];
    if (!place) return;
    place.oldWarriorId = place.warriorId;
    place.setData(record);
    if (place.warriorId) place.lockUpdate(HIRE_FLIGHT_MS);
    place.update();
    this.onStaffChange();
    this.notify('INN_PROFESSION_UPDATE', place);
    if (innData.getStaffCount(WAITER) <= 1 || profile.simpleData.isGuideFinish(GUIDE_SECOND_WAITER)) return;
    if (innData.addFlag(InnData.FLAG_SECOND_WAITER)) GuideView.check();
  }

  private setProfessionRefresh(records: ProfessionRecord[]) {
    for (const record of records) GameData.innData.setProfession({ ...record, active: true }).update();
    this.checkProfessionTip();
  }

  private onStaffChange() {
    // The flags come first, because the tip is worked out from them.
    this.checkProfessionWarriorList();
    this.refreshStaffAssets();
    this.checkProfessionTip();
  }

  private doCheckProfessionTip() {
    const { innData, warriorData, featureData } = GameData;
    if (!innData.getStaffCount(WAITER)) return;
    // One free partner is enough to mark every empty place: with one free and two open places
    // empty, the tip shows 2.
    const isAnyFree = warriorData.recruitedList.some((one) => !one.isMajor() && !one.hasFlag(Warrior.FLAG_IS_WAITER));
    const open = innData.getProfessionListByType(WAITER).filter(({ active }) => active);
    for (const place of open) {
      if (isAnyFree && !place.warriorId) place.addFlag(InnProfession.FLAG_CAN_FILL);
      else place.removeFlag(InnProfession.FLAG_CAN_FILL);
      place.update();
    }
    const toFill = open.filter((place) => place.hasFlag(InnProfession.FLAG_CAN_FILL));
    featureData.getFeature(InnFeature.WAITERS).setTipNum(toFill.length);
    GuideView.check(false);
  }
}

function randomGuardChair(waiter: InnRole, [wait, emptyTable, emptyChair]: Wish): InnChair | null {
  const { tableList, guideGuest } = GameData.innData;
  // His present chair is left out, so that he really moves. The guide's guest is compared only if
  // there is one; otherwise a chair without a guest could match the absent guide guest and drop
  // out.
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
  // Chosen by what comes next: someone walking will stand, someone standing will run.
  if (url) AssetsUtil.preLoadRoleAssets(url, path ? 'stand' : 'run');
}
