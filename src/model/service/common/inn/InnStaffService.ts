/*
 * Assigns partners to the inn's places and carries the result into the room. changeStaff notes the
 * wish and sends it; until the answer is here, waiterOf shows the wish instead of the partner
 * stored in the place. Answers go into innData first, and then onStaffChange brings the waiter
 * flags, the figures and the tip up to date. The figures are rebuilt from professionList each
 * time, so innData.manager and innData.waiterList follow the places and not the other way round.
 */
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature, InnPoint, InnRoleType } from '@/conf/inn/InnConstants';
import { Service } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { InnData } from '@/model/meta/inn/InnData';
import { InnGuestData } from '@/model/meta/inn/InnGuestData';
import { InnProfession, type ProfessionRecord } from '@/model/meta/inn/InnProfession';
import { InnRole } from '@/model/meta/inn/InnRole';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { CallLater } from '@/utils/CallLater';
import { INN_RO } from './room';

const { MANAGER, WAITER } = InnProfession;

const GUIDE_SECOND_WAITER = 12701;
/** The figure of a new waiter flies to his place first. */
const HIRE_FLIGHT_MS = 300;

const WAITER_SPEED = 1.1;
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

/** The manager and the waiters: which partner holds which place. */
export class InnStaffService extends Service {
  /** Whom the player has sent to a place last. */
  private readonly sent: Record<number, number> = {};

  override onRegister() {
    super.onRegister();
    this.onNotify('WARRIOR_RECRUIT', this.checkProfessionTip);
    this.onRpc(4304, this.setProfessionUpdate);
    this.onRpc(4307, this.setProfessionBattle);
    this.onRpc(4323, this.setProfessionRefresh);
  }

  /** Puts a partner into a place; 0 frees it. */
  changeStaff({ type, pos }: InnProfession, warriorId: number): void {
    // Noted before the request goes out, as waiterOf reads it for as long as the request is open.
    this.sent[pos] = warriorId;
    this.rpcLast(INN_RO, 'professionBattle', [type, pos, warriorId], pos);
  }

  /** Who waits at a place, or will when the answer is here. */
  waiterOf({ pos, warriorId }: InnProfession): number {
    // Once no request is open for this pos, the place's own partner counts, so an old entry in
    // sent no longer matters.
    return this.isAsked('professionBattle', pos) ? this.sent[pos] : warriorId;
  }

  /** Whether a partner could fill an empty place. */
  checkProfessionTip(): void {
    CallLater.add(this, this.doCheckProfessionTip);
  }

  /** Makes the figures in the room those of the places. */
  refreshStaffAssets(): void {
    const { innData, warriorData } = GameData;
    const { room } = innData;
    if (!room) return;
    const stays = (role: InnRole | null, type: number) => !role || innData.getProfessionByWarriorId(role.id, type);
    for (const waiter of innData.waiterList) if (!stays(waiter, WAITER)) room.playerExit(waiter.id, true);
    if (!stays(innData.manager, MANAGER)) room.playerExit(innData.manager!.id, true);
    innData.manager = null;
    innData.waiterList = [];
    for (const { active, type, warriorId } of innData.professionList) {
      // A closed place gives false here, and a partner who isn't found is skipped as well, so
      // neither gets a figure.
      const warrior = active && warriorData.getWarrior(warriorId);
      if (!warrior) continue;
      const role = putToWork(room, warrior, type);
      if (type === MANAGER) innData.manager = role;
      else innData.waiterList.push(role);
    }
  }

  checkProfessionWarriorList(): void {
    for (const warrior of GameData.warriorData.recruitedList) {
      // Worked out for each recruited partner, so that one who has lost his place loses the flag
      // too.
      const isWaiter = !!GameData.innData.getProfessionByWarriorId(warrior.templateId, WAITER);
      warrior.setFlag(Warrior.FLAG_IS_WAITER, isWaiter);
    }
  }

  private setProfessionUpdate(record: ProfessionRecord) {
    GameData.innData.setProfession(record).update();
    this.onStaffChange();
  }

  private setProfessionBattle(record: ProfessionRecord) {
    // The answer is matched to the wish by place and partner. A record without a warriorId counts
    // as 0, so the request [type, 2, 0] fits an answer for pos 2 that names nobody.
    this.answeredWish(
      'professionBattle',
      ([, pos, id]) => pos === record.pos && id === (record.warriorId ?? 0),
      record.pos,
    );
    const { innData, profile } = GameData;
    const place = innData.professionMap[InnProfession.keyOf(record)];
    if (!place) return;
    // Has to be kept before setData brings in the new partner.
    place.oldWarriorId = place.warriorId;
    place.setData(record);
    if (place.warriorId) place.lockUpdate(HIRE_FLIGHT_MS);
    place.update();
    this.onStaffChange();
    this.notify('INN_PROFESSION_UPDATE', place);
    // From the second waiter on, and only while that guide is unfinished; addFlag must report true
    // as well before the guide is checked.
    if (innData.getStaffCount(WAITER) <= 1 || profile.simpleData.isGuideFinish(GUIDE_SECOND_WAITER)) return;
    if (innData.addFlag(InnData.FLAG_SECOND_WAITER)) GuideView.check();
  }

  private setProfessionRefresh(records: ProfessionRecord[]) {
    // The places count as open whatever the record says, since active is written after the spread.
    for (const record of records) GameData.innData.setProfession({ ...record, active: true }).update();
    this.checkProfessionTip();
  }

  private onStaffChange() {
    this.checkProfessionWarriorList();
    this.refreshStaffAssets();
    this.checkProfessionTip();
  }

  private doCheckProfessionTip() {
    const { innData, warriorData, featureData } = GameData;
    // Without a single waiter the tips stay as they were.
    if (!innData.getStaffCount(WAITER)) return;
    const isAnyFree = warriorData.recruitedList.some((one) => !one.isMajor() && !one.hasFlag(Warrior.FLAG_IS_WAITER));
    const open = innData.getProfessionListByType(WAITER).filter(({ active }) => active);
    for (const place of open) {
      place.setFlag(InnProfession.FLAG_CAN_FILL, isAnyFree && !place.warriorId);
      place.update();
    }
    const toFill = open.filter((place) => place.hasFlag(InnProfession.FLAG_CAN_FILL));
    featureData.getFeature(InnFeature.WAITERS).setTipNum(toFill.length);
    GuideView.check(false);
  }
}

function putToWork(room: PveScene, warrior: Warrior, type: number): InnRole {
  const isManager = type === MANAGER;
  const known = room.getPlayer(warrior.templateId);
  // A figure already in the room is used again if it is an InnRole; otherwise a new one is made
  // with the partner's id.
  const role = known instanceof InnRole ? known : Object.assign(new InnRole(), { id: warrior.templateId });
  role.setPath(null);
  role.pointType = isManager ? InnRoleType.MANAGER : InnRoleType.WAITER;
  role.name = GameConfig.getStaffTemplate(type)?.name ?? '';
  role.speed = WAITER_SPEED;
  role.innGuestData = new InnGuestData();
  role.dress(warrior.getAssets());
  if (role === known) role.update();
  else {
    // Only a newcomer is put at the starting point, before he enters. Without a template for it,
    // the role's own position serves.
    role.initPosition(GameConfig.getPvePointTemplate(isManager ? InnPoint.MANAGER : InnPoint.WAITERS) ?? role);
    room.playerEnter(role);
  }
  return role;
}
