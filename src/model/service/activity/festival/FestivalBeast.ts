/*
 * Keeps the festival record of the player in step with the server where the beast is concerned.
 * Requests only go out; the answers 65801 to 65808 come to private setters, which write to
 * profile.festivalData, judge the awards again where floors or taken ids have changed, and tell
 * the pages. The tips are worked out from that record afterwards, so a setter has to store and
 * judge before it asks for a check. Throws run through one Volley, which is told when each of them
 * is answered. When a run begins the record is cleared and asked for anew, and when it is over the
 * record is emptied.
 */
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import type { Beast } from '@/model/meta/festival/Beast';
import { FloorAward, TotalFloorAward } from '@/model/meta/festival/GoalAward';
import type { FestivalMonsterRank } from '@/model/meta/festival/record/BeastRecord';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { numbered } from '@/model/meta/numbered';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { Volley } from '@/model/service/common/item/Volley';
import { GameUtil } from '@/utils/GameUtil';
import { FestivalEggs } from './FestivalEggs';
import { REMOTE } from './FestivalLogins';

const ACTIVITY = 6019;
/**
 * The first shows the tip for stage awards and firecrackers, the second the one for the awards of
 * all players' beasts.
 */
const [FEATURE, RANK_FEATURE] = [501819, 50181903];

/** What a throw has done, as its page shows it. */
export interface BeastHit {
  /** Above 1: a critical one. */
  rate: number;
  fireItemId: number;
  /** It has beaten a beast. */
  kill: boolean;
  /**
   * One number for each entry of the answer's hurtList, in the same order; empty when there was no
   * list.
   */
  hurts: number[];
  /** Null when there are none. */
  awards: AwardItem[] | null;
  /** The beast has fallen, or got up again. */
  changeWeak: boolean;
  /** How it is now. */
  weak: boolean;
}

declare module '@/core/mvc' {
  // An optional field that is left out means 0 or false. The setters fill that in and do not keep
  // the former value.
  interface Answers {
    65801: { beasts: Beast[] | null; monsterFloor?: number; monsterHp?: number };
    65802: { list: ({ id: number } & Fields<FloorAward>)[]; receiveds: number[] | null; monsterFloor?: number };
    65803: { list: ({ id: number } & Fields<TotalFloorAward>)[]; receiveds: number[] | null; totalFloor?: number };
    // The firecrackers, and how the beast is
    65804: { items: number[] | null; weak?: boolean; comboCount?: number; comboRate?: number };
    65805: {
      comboCount?: number;
      monsterFloor?: number;
      monsterHp?: number;
      comboRate?: number;
      rate?: number;
      kill?: boolean;
      hurtList: { hurt: number; killAwards?: Goods[] | null }[] | null;
      fireItemId: number;
      changeWeak?: boolean; // whether it has fallen, or got up again
    };
    65806: number[]; // awards of the player's own beasts that were taken
    65807: { receiveds: number[]; totalFloor: number }; // and of those of all
    65808: FestivalMonsterRank[] | null;
  }
  interface Notifications {
    FESTIVAL_MONSTER_GET_TEMPLATE: undefined;
    FESTIVAL_MONSTER_ATT_SUCC: BeastHit;
    FESTIVAL_MONSTER_RECEIVE_STAGE: undefined;
    FESTIVAL_MONSTER_RECEIVE_TOTAL: undefined;
    FESTIVAL_MONSTER_GET_RANK_SUCC: undefined;
  }
}

/** The beast of the festival. Its codes begin at 65801. */
export abstract class FestivalBeast extends FestivalEggs {
  /**
   * Shared by the throwing, the two questions about throws under way, and setAttSucc, which lands
   * each throw by its item.
   */
  private readonly throws = new Volley(this, REMOTE, 'attMoster');

  override onRegister() {
    super.onRegister();
    this.onRpc(65801, this.setMonsterTemplateList);
    this.onRpc(65802, this.setMonsterStageAwardData);
    this.onRpc(65803, this.setMonsterTotalAwardData);
    this.onRpc(65804, this.setMonsterAttData);
    this.onRpc(65805, this.setAttSucc);
    this.onRpc(65806, this.setReceiveMonsterStageAward);
    this.onRpc(65807, this.setReceiveMonsterTotalAward);
    this.onRpc(65808, this.setMonsterRankList);
  }

  /**
   * Like the other getters here it returns nothing: the data come later, through the setter
   * registered for the answer's code.
   */
  getMonsterTemplateList(): void {
    this.rpc(REMOTE, 'getMonsterTemplateList');
  }

  getMonsterStageAwardData(): void {
    this.rpc(REMOTE, 'getMonsterStageAwardData');
  }

  getMonsterTotalAwards(): void {
    this.rpc(REMOTE, 'getMonsterTotalAwards');
  }

  getMonsterAttData(): void {
    this.rpc(REMOTE, 'getMonsterAttData');
  }

  getMonsterRank(): void {
    this.rpc(REMOTE, 'getMonsterRank');
  }

  /** Throws a firecracker. */
  attMoster(itemId: number): void {
    this.throws.throw(itemId);
  }

  /** Whether there is one more of it than those that are on their way. */
  hasBanger(itemId: number): boolean {
    return this.throws.left(itemId) > 0;
  }

  isThrowing(): boolean {
    return this.throws.isFlying;
  }

  /**
   * An award that has not been judged available sends nothing. The id goes along because
   * setReceiveMonsterStageAward closes each request by its id.
   */
  receiveMonsterStageAward({ id, available }: FloorAward): void {
    if (available) this.rpcOnce(REMOTE, 'receiveMonsterStageAward', [id]);
  }

  /** Takes all that wait. */
  receiveMonsterTotalAward(): void {
    this.rpcOnce(REMOTE, 'receiveMonsterTotalAward');
  }

  checkMonster(): void {
    this.checkMonsterAtt();
    this.checkMonsterTotalAwardTip();
  }

  checkMonsterAtt(): void {
    GameUtil.addCallLater(this, this.doCheckMonsterAtt);
  }

  checkMonsterTotalAwardTip(): void {
    GameUtil.addCallLater(this, this.doCheckMonsterTotalAwardTip);
  }

  /** A run has begun. */
  resetMonsterData(): void {
    // The guards of resetMonsterData and finishMonster are opposites: this one works only during a
    // run, the other only outside one.
    if (!GameData.activityData.isActivityRunning(ACTIVITY)) return;
    const { festivalData: record } = GameData.profile;
    const [first] = record.monsterTemplateList;
    // The run starts at floor 0 with the first beast at its full hp. With no beasts known the hp
    // is 0 until the list that is asked for next arrives.
    Object.assign(record, { monsterFloor: 0, monsterHp: first?.hp ?? 0 });
    if (!first) this.getMonsterTemplateList();
    // Clearing comes before these requests, so that it cannot wipe what their answers write.
    this.forgetMonster();
    this.getMonsterStageAwardData();
    this.getMonsterExchangeData();
    this.getMonsterAttData();
    this.getMonsterTotalAwards();
    this.getMonsterGift();
  }

  /** A run is over. */
  finishMonster(): void {
    if (GameData.activityData.isActivityRunning(ACTIVITY)) return;
    // The lists and the dictionaries that find their entries by id are emptied together; otherwise
    // a lookup by id could still find an award of the past run.
    Object.assign(GameData.profile.festivalData, {
      monsterFloor: 0,
      monsterHp: 0,
      monsterTotalFloor: 0,
      monsterTemplateList: [],
      monsterRankList: [],
      monsterStageAwardList: [],
      monsterStageAwardDic: {},
      monsterTotalAwardList: [],
      monsterTotalAwardDic: {},
      monsterExchangeList: [],
      monsterExchangeDic: {},
      monsterGiftList: [],
      monsterGiftMap: {},
    });
    this.forgetMonster();
  }

  /**
   * Whether a firecracker is left depends on the goods owned, so the tip is checked again when
   * they change.
   */
  protected override onFestivalItemChange(): void {
    super.onFestivalItemChange();
    this.checkMonsterAtt();
  }

  /**
   * Also sends the record's update, which covers what both callers have assigned just before.
   */
  private forgetMonster() {
    const { festivalData: record } = GameData.profile;
    Object.assign(record, {
      monsterStageReceived: [],
      monsterTotalAwards: [],
      monsterWeak: false,
      monsterWeakComboCount: 0,
      monsterComboRate: 0,
    });
    record.update();
  }

  private doCheckMonsterAtt() {
    const { activityData, featureData, itemData, profile } = GameData;
    if (!activityData.isActivityRunning(ACTIVITY)) return;
    const { monsterStageAwardList, monsterAttItems } = profile.festivalData;
    const hasAward = monsterStageAwardList.some(({ available }) => available);
    const hasBanger = monsterAttItems.some((id) => itemData.getItemNum(id) > 0);
    // Counts reasons, not things: three open awards and ten firecrackers give 2, and firecrackers
    // alone give 1.
    featureData.getFeature(FEATURE).setTipNum(Number(hasAward) + Number(hasBanger));
  }

  private doCheckMonsterTotalAwardTip() {
    const { activityData, featureData, profile } = GameData;
    if (!activityData.isActivityRunning(ACTIVITY)) return;
    const hasAward = profile.festivalData.monsterTotalAwardList.some(({ available }) => available);
    featureData.getFeature(RANK_FEATURE).setTipNum(Number(hasAward));
  }

  /**
   * Has to run again whenever the list, the floor or the taken ids change, and before the tip
   * check, which reads available.
   */
  private judgeStageAwards() {
    const { monsterStageAwardList, monsterFloor, monsterStageReceived } = GameData.profile.festivalData;
    for (const award of monsterStageAwardList) award.judge(monsterFloor, monsterStageReceived);
  }

  /**
   * The same for the awards of all, with their own floor and their own list of taken ids.
   */
  private judgeTotalAwards() {
    const { monsterTotalAwardList, monsterTotalFloor, monsterTotalAwards } = GameData.profile.festivalData;
    for (const award of monsterTotalAwardList) award.judge(monsterTotalFloor, monsterTotalAwards);
  }

  private setMonsterTemplateList({ beasts, monsterFloor = 0, monsterHp = 0 }: Answers[65801]) {
    const { festivalData: record } = GameData.profile;
    // The floor may have moved with this answer, so the stage awards are judged again although
    // their list stays the same.
    Object.assign(record, { monsterTemplateList: beasts ?? [], monsterFloor, monsterHp });
    this.judgeStageAwards();
    record.update();
    this.notify('FESTIVAL_MONSTER_GET_TEMPLATE');
    this.checkMonster();
  }

  private setMonsterStageAwardData({ list, receiveds, monsterFloor = 0 }: Answers[65802]) {
    const { festivalData: record } = GameData.profile;
    // Both results are needed: the list is judged and shown, while the dictionary finds an award
    // by the id that a later answer names.
    record.monsterStageAwardList = refill(record.monsterStageAwardDic, list, 'id', () => new FloorAward());
    Object.assign(record, { monsterStageReceived: receiveds ?? [], monsterFloor });
    this.judgeStageAwards();
    record.update();
    this.checkMonsterAtt();
  }

  private setMonsterTotalAwardData({ list, receiveds, totalFloor = 0 }: Answers[65803]) {
    const { festivalData: record } = GameData.profile;
    record.monsterTotalAwardList = refill(record.monsterTotalAwardDic, list, 'id', () => new TotalFloorAward());
    // This floor is the one reached by all players together; monsterFloor is the player's own and
    // is not touched.
    Object.assign(record, { monsterTotalAwards: receiveds ?? [], monsterTotalFloor: totalFloor });
    this.judgeTotalAwards();
    record.update();
    this.checkMonsterTotalAwardTip();
  }

  private setMonsterAttData({ items, weak = false, comboCount = 0, comboRate = 0 }: Answers[65804]) {
    const { festivalData: record } = GameData.profile;
    Object.assign(record, {
      monsterAttItems: items ?? [],
      monsterWeak: weak,
      monsterWeakComboCount: comboCount,
      monsterComboRate: comboRate,
    });
    record.update();
    this.checkMonsterAtt();
  }

  private setAttSucc(answer: Answers[65805]) {
    const { festivalData: record } = GameData.profile;
    const { fireItemId, rate = 0, kill = false, changeWeak = false } = answer;
    const hurtList = answer.hurtList ?? [];
    // The answer tells only of a change, so the state comes from the former one: standing with a
    // change gives weak, weak with a change gives standing, and no change keeps either. It must be
    // read before the record is overwritten below.
    const weak = record.monsterWeak !== changeWeak;
    // Lands the throw before anyone is told, so that a listener asking hasBanger or isThrowing no
    // longer counts it as under way.
    this.throws.land(fireItemId);
    Object.assign(record, {
      monsterFloor: answer.monsterFloor ?? 0,
      monsterHp: answer.monsterHp ?? 0,
      monsterWeak: weak,
      monsterWeakComboCount: answer.comboCount ?? 0,
      monsterComboRate: answer.comboRate ?? 0,
    });
    this.judgeStageAwards();
    record.update();
    // The awards of all hits go into one flat list. Hits of 30 and 50, of which only the second
    // has awards, give hurts [30, 50] and just the second one's awards.
    const awards = hurtList.flatMap(({ killAwards }) => AwardItem.generate(killAwards));
    // Sent after the record is written, so a page that looks there finds the state that belongs to
    // this hit.
    this.notify('FESTIVAL_MONSTER_ATT_SUCC', {
      rate,
      fireItemId,
      kill,
      changeWeak,
      weak,
      hurts: hurtList.map(({ hurt }) => hurt),
      awards: awards.length ? awards : null,
    });
    this.checkMonster();
  }

  private setReceiveMonsterStageAward(ids: number[]) {
    const { festivalData: record } = GameData.profile;
    // One answer can name several awards, and each has its own open request to close.
    for (const id of ids) this.answered('receiveMonsterStageAward', id);
    // The answer holds only the newly taken ids, so they are added: [1, 2] and an answer of [3]
    // make [1, 2, 3].
    record.monsterStageReceived = [...record.monsterStageReceived, ...ids];
    this.judgeStageAwards();
    // An id without a known award adds nothing, and if no awards are left no screen opens.
    const awards = ids.flatMap((id) => record.monsterStageAwardDic[id]?.awards ?? []);
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.notify('FESTIVAL_MONSTER_RECEIVE_STAGE');
    this.checkMonsterAtt();
  }

  private setReceiveMonsterTotalAward({ receiveds, totalFloor }: Answers[65807]) {
    const { festivalData: record } = GameData.profile;
    // Closed without an id, just as the request was sent without one.
    this.answered('receiveMonsterTotalAward');
    record.monsterTotalAwards = [...record.monsterTotalAwards, ...receiveds];
    // Unlike the ids, the floor comes as a total and replaces the former one.
    record.monsterTotalFloor = totalFloor;
    record.update();
    this.judgeTotalAwards();
    // Only the first entry of each award is shown here: three awards taken at once give at most
    // three entries.
    const awards = receiveds.flatMap((id) => record.monsterTotalAwardDic[id]?.awards.slice(0, 1) ?? []);
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.notify('FESTIVAL_MONSTER_RECEIVE_TOTAL');
    this.checkMonsterTotalAwardTip();
  }

  /**
   * A null list is handed to numbered as it is. The pages are told after the new list is stored,
   * so they can read it from the record.
   */
  private setMonsterRankList(ranks: Answers[65808]) {
    const { festivalData: record } = GameData.profile;
    record.monsterRankList = numbered(ranks, 'monsterFloor');
    record.update();
    this.notify('FESTIVAL_MONSTER_GET_RANK_SUCC');
  }
}
