/*
 * Lets partners train in the inn's rooms and tells how many things wait there. The public methods
 * send a request for one room, and the answer comes back to a private setter that changes the
 * room, notifies the views and has the tip counted again. Who is training is kept twice, as
 * `formId` in the room and as a flag on the partner's form, and `markForm` has to follow each
 * change of the first. After an award `setReceiveAward` leads back into `onFormation`, so the same
 * checks apply to another round.
 */
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature } from '@/conf/inn/InnConstants';
import { AwardItem } from '@/conf/item/AwardItem';
import { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import { Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { TrainRoom, type TrainRoomRecord } from '@/model/meta/career/TrainRoom';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

/**
 * Merged into the shared interfaces, so the handlers and listeners of these entries are typed by
 * them. `templateId` in the answers is the id of the room.
 */
declare module '@/core/mvc' {
  interface Answers {
    30011: number; // the room that was unlocked
    30012: TrainRoomRecord; // somebody trains there
    30013: { templateId: number; awardList: Goods[] };
  }
  interface Notifications {
    /** The room in which somebody trains now. */
    TRAIN_ADD_FORMATION_SUCCESS: number;
    TRAIN_UPDATE_ROOM: undefined;
  }
}

/** The inn's rooms in which partners train for their own fragments. */
export class TrainService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(30011, this.setRoomUnLock);
    this.onRpc(30012, this.setRoomWarrior);
    this.onRpc(30013, this.setReceiveAward);
  }

  override onInitialize() {
    super.onInitialize();
    // Some may have ended while the line was down.
    const training = this.rooms.map(({ formId }) => formId);
    // Goes through all known forms, not just those in rooms, so that flags of finished training
    // are taken away too. The keys become numbers because `includes` would not match a string with
    // a `formId`.
    for (const id of Object.keys(GameData.warriorData.formMap).map(Number)) this.markForm(id, training.includes(id));
    // A room can finish by time alone, with no answer to announce it, so the count is renewed
    // every minute.
    DateUtil.onMinute(this, this.checkTrainRed);
    this.checkTrainRed();
  }

  private get rooms(): readonly TrainRoom[] {
    return GameData.trainData.roomList;
  }

  onUnLockRoom(roomId: number): void {
    this.rpcOnce('trainRO', 'openRoom', [roomId]);
  }

  /** Lets a partner train, and asks first when he has fragments enough. `tip` stands before that question, or is one itself. */
  onFormation(warrior: Warrior | null, roomId: number, tip = ''): void {
    // Undefined for an unknown id, which is then refused with the same words as a taken room.
    const room = GameData.trainData.roomMap[roomId];
    if (!warrior) TipsView.showAlert('請先選擇夥伴');
    else if (!warrior.getFormTemplate().train) TipsView.showAlert('當前選擇的夥伴形態無法練功');
    else if (!room || room.formId) TipsView.showAlert('當前房間已有夥伴在練功');
    else if (warrior.getForm().hasFlag(WarriorFormState.FLAG_TRAIN)) TipsView.showAlert('當前夥伴已在練功');
    else this.askToTrain(warrior, roomId, tip);
  }

  onAddWarrior(roomId: number, formId: number): void {
    this.rpcOnce('trainRO', 'addWarrior', [roomId, formId]);
  }

  onReceiveAward(roomId: number): void {
    this.rpcOnce('trainRO', 'receiveAward', [roomId]);
  }

  private askToTrain(warrior: Warrior, roomId: number, tip: string) {
    const { formId } = warrior;
    // Sends the form that he had when the question was put, even if he changes it before the
    // player agrees.
    const train = () => this.onAddWarrior(roomId, formId);
    // Empty parts drop out: a tip and a surplus give two lines, one of them gives one, and with
    // neither he trains without a question.
    const text = [tip, surplusOf(warrior)].filter(Boolean).join('<br>');
    if (!text) {
      train();
      return;
    }
    const question = new AlertContext(text, train, null, 'center');
    // `closeAnyWhere` is set only when no tip was given, thus not for the question about training
    // again.
    AlertView.confirm(Object.assign(question, { leading: 6, closeAnyWhere: !tip }));
  }

  private setRoomUnLock(roomId: number) {
    this.answered('openRoom', roomId);
    const room = GameData.trainData.roomMap[roomId];
    if (!room) return;
    room.unlock = true;
    room.update();
    this.checkTrainRed();
  }

  private setRoomWarrior(record: TrainRoomRecord) {
    this.answered('addWarrior', record.templateId);
    const room = GameData.trainData.roomMap[record.templateId];
    if (!room) return;
    room.change(record);
    // From now on he is refused for other rooms and no longer counts as idle.
    this.markForm(record.formId, true);
    TipsView.showTextTweenEffect('formation_succ');
    this.notify('TRAIN_ADD_FORMATION_SUCCESS', record.templateId);
    this.notify('TRAIN_UPDATE_ROOM');
    this.checkTrainRed();
  }

  /** When he has seen the awards, the player may send the same partner in again, in the form that he has now. */
  private setReceiveAward({ templateId, awardList }: { templateId: number; awardList: Goods[] }) {
    this.answered('receiveAward', templateId);
    const room = GameData.trainData.roomMap[templateId];
    if (!room) return;
    // Has to be looked up before `change` sets the room's `formId` to 0.
    const form = GameData.warriorData.formMap[room.formId];
    this.markForm(room.formId, false);
    // The answer names only the room and the awards, so the emptied state is written here.
    room.change({ templateId, formId: 0, endTime: 0, award: null });
    const askAgain = () => {
      // Read when the awards are closed, so name and form are those of that moment and not those
      // of the finished training.
      const { warrior } = form;
      const text = GameResource.fill('是否再次讓<#o>【{0}】<#n>練功？', warrior.getFormTemplate().name);
      this.onFormation(warrior, templateId, text);
    };
    // If the form is unknown there is nobody to send in again, and the awards close without a
    // question.
    AwardResultView.alert({ awardList: AwardItem.generate(awardList), sortMethod: sortAward }, form && askAgain);
    this.notify('TRAIN_UPDATE_ROOM');
    this.checkTrainRed();
  }

  private markForm(formId: number, isTraining: boolean) {
    // Form 0 of an empty room, or an unknown one, is passed over.
    GameData.warriorData.formMap[formId]?.setFlag(WarriorFormState.FLAG_TRAIN, isTraining);
  }

  checkTrainRed(): void {
    // Only puts the count off; the tip keeps its old number until `CallLater` runs.
    CallLater.add(this, this.doCheckTrainRed);
  }

  private doCheckTrainRed() {
    const { featureData, warriorData } = GameData;
    if (!featureData.isFeatureOpen(InnFeature.TRAIN)) return;
    const isIdle = warriorData
      .getTrainWarriors()
      .some((warrior) => !warrior.getForm().hasFlag(WarriorFormState.FLAG_TRAIN));
    // Waiting rooms count as one together, free rooms one each: two finished rooms and one free
    // room with an idle partner give 2.
    let count = Number(this.rooms.some(isWaiting));
    for (const room of this.rooms) {
      // Written for every room on each count, so the flag also goes when the room is taken or the
      // last idle partner has left.
      room.setFlag(TrainRoom.FLAG_IDLE, isIdle && room.unlock && !room.formId);
      count += Number(room.hasFlag(TrainRoom.FLAG_IDLE));
    }
    featureData.getFeature(InnFeature.TRAIN).setTipNum(count);
  }
}

/** It can be unlocked now, or somebody has finished there. */
const isWaiting = (room: TrainRoom) =>
  room.unlock ? room.isDone() : room.checkUnlock() && GameUtil.checkItemConsumeList(room.getTemplate().consumeList);

/** Further fragments would be of little use to him. */
function surplusOf(warrior: Warrior): string {
  // Without a further form the question is put whatever he holds.
  if (!warrior.getForm().getNextTemplate()) return '該夥伴碎片將溢出，是否繼續【練功】？';
  const held = GameData.itemData.getItemNum(warrior.getFormTemplate().fragment);
  // Exactly enough already counts: with 30 needed, 30 held brings the question and 29 does not.
  return held >= warrior.getEndStarNeedDebris() ? '該夥伴碎片已足夠，是否繼續【練功】？' : '';
}

/** Fragments of partners first, then by quality, glow, count and id. */
export function sortAward(a: Goods, b: Goods): number {
  const rank = ({ id }: Goods) => {
    const template = GameConfig.getItemTemplate(id);
    const isFragment = !!WarriorFormTemplate.getWarriorByFragment(id);
    // Compared from left to right, higher first. An item without a template ranks as 0 in quality
    // and glow.
    return [Number(isFragment), template?.color ?? 0, Number(!!template?.halo)];
  };
  const [first, second] = [rank(a), rank(b)];
  // Taken as second minus first, so a higher rank comes earlier: quality 3 against 5 gives 2,
  // which puts the second in front. `find(Boolean)` skips the zeros of equal ranks.
  const difference = second.map((value, i) => value - first[i]).find(Boolean);
  // Reached with undefined when all ranks are equal. Then the smaller count goes first and, for
  // equal counts, the higher id.
  return difference || a.num - b.num || b.id - a.id;
}
