import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { ProfilePreview } from '@/model/meta/profile/ProfilePreview';
import { listOf, RelationList } from '@/model/meta/social/RelationData';
import { RelationFriend, type RelationRecord } from '@/model/meta/social/RelationFriend';
import { ProfilePreviewCmd } from '@/modules/common/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

const { FRIEND_TYPE_NULL, FRIEND_TYPE_FOLLOWER, FRIEND_TYPE_BLACK } = RelationFriend;

const FRIEND_POINT = 1;
const POWER = 2;
const ONLINE = 3;
const NAME = 4;
const AVATAR_BOX = 5;

interface ValueChange {
  profileId: number;
  valueType: number;
  /** A name is a text, and being online may come as a truth value. */
  value: number | string | boolean;
}

interface CrystalSent {
  profileId: number;
  /** The player has sent it; else it has come to him. */
  sender: boolean;
}

interface BlackListRemoval {
  profileId: number;
  /** The player has taken him off the list. */
  removed: boolean;
  /** Nothing is left between the two. */
  deleted: boolean;
  friendType?: number;
}

declare module '@/core/mvc' {
  interface Answers {
    2901: null; // whom the player would follow has too many followers
    2902: RelationRecord;
    2903: RelationRecord;
    2904: { profileId: number; notify: boolean };
    2905: RelationRecord[];
    2906: CrystalSent;
    2907: CrystalSent[];
    2908: number; // the friend whose crystal was taken
    2909: number[]; // the friends whose crystals were taken
    2910: BlackListRemoval;
    2911: RelationRecord;
    2912: ValueChange;
    2913: Partial<ProfilePreview>;
    2915: null; // nobody to recommend
  }
  interface Notifications {
    /** The changed values, by their keys in `ProfilePreview`. */
    RELATION_PROFILE_PREVIEW_UPDATE: Record<number, number> | undefined;
  }
}

/** Friends, followed players and the black list; the crystals that friends send each other; other players' previews. */
export class RelationService extends Service {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(2901, this.setTargetFollowerMax);
    this.onRpc(2902, this.setAddAttention);
    this.onRpc(2903, this.setAddAttentionNotify);
    this.onRpc(2904, this.setCancelAttention);
    this.onRpc(2905, this.setRecommendList);
    this.onRpc(2906, this.setSendFriendCrystal);
    this.onRpc(2907, this.setSendFriendCrystalNotify);
    this.onRpc(2908, this.setReceiveFriendCrystal);
    this.onRpc(2909, this.setReceiveFriendCrystalNotify);
    this.onRpc(2910, this.setRemoveBlackList);
    this.onRpc(2911, this.setAddBlackList);
    this.onRpc(2912, this.updateFriend);
    this.onRpc(2913, this.setProfilePreview);
    this.onRpc(2915, this.setRecommendListEmpty);
    this.onNotify('OPEN_PROFILE_PREVIEW', ({ data }) => this.openProfilePreview(data));
  }

  override onInitialize(): void {
    super.onInitialize();
    DateUtil.onDaily(this, this.onDaily);
    for (const counter of crystalCounters()) counter.onUpdate(this, this.crystalsChanged);
    // After a lost connection the screens are still open, and the relations have come anew.
    GameData.relationData.event('FRIEND_LIST_UPDATE');
    this.previewChanged();
    CallLater.add(this, this.crystalsChanged);
  }

  addAttention(profileId: number): void {
    if (!checkRoomForFriend()) return;
    if (relationOf(profileId)?.kind === FRIEND_TYPE_BLACK) TipsView.showAlert('進入黑名單後無法添加該玩家！');
    else this.rpcOnce('relationRO', 'addAttention', [profileId]);
  }

  /** Follows all followers, or all who are recommended. */
  fastAddAttention(list: number): void {
    if (!checkRoomForFriend()) return;
    const hasStrangers = list === RelationList.FOLLOWERS || list === RelationList.RECOMMENDED;
    const players = hasStrangers ? GameData.relationData.getList(list) : [];
    this.askForAll('fastAddAttention', players, '當前沒有可添加的小夥伴呢');
  }

  /** Asks the player first. */
  cancelAttention(profileId: number): void {
    const relation = relationOf(profileId);
    if (!relation) return;
    ask('是否確認刪除【{0}】？刪除後雙方好感度將清零！', relation.name, () => this.cancelAttentionRPC(profileId));
  }

  cancelAttentionRPC(profileId: number): void {
    this.rpcOnce('relationRO', 'cancelAttention', [profileId]);
  }

  /** Asks the player first. */
  addBlackList({ id, name }: { id: number; name: string }): void {
    if (GameData.relationData.isFull(RelationList.BLACK)) return;
    const question = relationOf(id)?.isFollowed
      ? '是否確認將【{0}】拉黑？拉黑後將遮罩該好友所有資訊！'
      : '確定要將【{0}】加入黑名單嗎？';
    ask(question, name, () => this.addBlackListRPC(id));
  }

  addBlackListRPC(profileId: number): void {
    this.rpcOnce('relationRO', 'addBlackList', [profileId]);
  }

  removeBlackList(profileId: number): void {
    this.rpcOnce('relationRO', 'removeBlackList', [profileId]);
  }

  sendFriendCrystal(profileId: number): void {
    if (checkSendings()) this.rpcOnce('relationRO', 'sendFriendCrystal', [profileId]);
  }

  fastSendFriendCrystal(): void {
    if (!checkSendings()) return;
    this.askForAll('fastSendFriendCrystal', GameData.relationData.getUnsent(), '當前沒有可贈送的小夥伴呢');
  }

  receiveFriendCrystal(profileId: number): void {
    if (checkTakings()) this.rpcOnce('relationRO', 'receiveFriendCrystal', [profileId]);
  }

  /** Takes the crystals of all mutual friends, or of all followers. */
  fastReceiveFriendCrystal(list: number): void {
    if (!checkTakings()) return;
    this.askForAll('fastReceiveFriendCrystal', GameData.relationData.getGivers(list), '當前沒有可領取的友情晶玉呢');
  }

  /** `refresh`: others than the last time. */
  getRecommendList(refresh: boolean): void {
    this.rpc('relationRO', 'getRecommendList', [refresh]);
  }

  /** Opens the preview of whoever was tapped. The player's own needs no question to the server. */
  openProfilePreview(profileId?: number): void {
    if (profileId && profileId !== GameData.profile.id) this.getProfilePreview(profileId);
    else ProfilePreviewCmd.start(profileId);
  }

  /** Of another player; the answer opens it. */
  getProfilePreview(profileId: number): void {
    this.rpcOnce('relationRO', 'getProfilePreview', [profileId]);
  }

  updateFriend({ profileId, valueType, value = 0 }: ValueChange): void {
    const relation = relationOf(profileId);
    if (!relation) return;
    if (valueType === FRIEND_POINT) relation.friendPoint = Number(value);
    else if (valueType === POWER) relation.fc = Number(value);
    else if (valueType === ONLINE) relation.setData({ online: !!value, logoutTime: value ? 0 : DateUtil.now() });
    else if (valueType === NAME) this.rename(relation, String(value));
    else if (valueType === AVATAR_BOX) relation.avatarBox = Number(value);
    relation.update();
    // The lists are sorted by these.
    if ([FRIEND_POINT, POWER, ONLINE].includes(valueType)) GameData.relationData.event('FRIEND_LIST_UPDATE');
  }

  /** Talks with him bear his name, too. */
  private rename(relation: RelationFriend, name: string): void {
    const { profileId: memberId } = relation;
    relation.name = name;
    GameData.chatData.getMember(memberId)?.setData({ memberId, name });
  }

  private setTargetFollowerMax(): void {
    this.answered('addAttention');
    this.answered('fastAddAttention');
    TipsView.showAlert('對方粉絲數量已達上限！');
  }

  private setAddAttention(record: RelationRecord): void {
    this.answered('addAttention', record.profileId);
    this.answered('fastAddAttention');
    this.setAddAttentionNotify(record);
  }

  /** The other has changed the relation. */
  private setAddAttentionNotify(record: RelationRecord): void {
    const relation = this.setRelation(record);
    if (relation.kind === FRIEND_TYPE_FOLLOWER) return;
    this.dropRecommended(relation.profileId);
    this.previewChanged(relation.friendType);
  }

  private setCancelAttention({ profileId, notify }: Answers[2904]): void {
    this.answered('cancelAttention', profileId);
    if (notify) TipsView.showAlert('成功刪除好友');
    // An answer that comes late takes nobody off the black list.
    if (relationOf(profileId)?.kind !== FRIEND_TYPE_BLACK) this.forget(profileId);
    this.previewChanged(FRIEND_TYPE_NULL);
  }

  private setRecommendList(records: RelationRecord[] = []): void {
    const { relationData } = GameData;
    relationData.recommendList = records.map((record) =>
      relationOf(record.profileId) ? this.setRelation(record) : RelationFriend.create(record),
    );
    relationData.event('FRIEND_LIST_UPDATE', RelationList.RECOMMENDED);
  }

  private setRecommendListEmpty(): void {
    this.setRecommendList();
  }

  private setSendFriendCrystal(sent: CrystalSent): void {
    this.setSendFriendCrystalNotify([sent]);
  }

  private setSendFriendCrystalNotify(list: CrystalSent[] = []): void {
    for (const { profileId, sender } of list) {
      if (sender) this.answered('sendFriendCrystal', profileId);
      if (sender) this.answered('fastSendFriendCrystal');
      const relation = relationOf(profileId);
      if (!relation) continue;
      if (sender && relation.kind !== FRIEND_TYPE_BLACK) relation.sended = true;
      if (!sender && relation.isFollowing) relation.canReceive = true;
      relation.update();
    }
    this.crystalsChanged();
  }

  private setReceiveFriendCrystal(profileId: number): void {
    this.setReceiveFriendCrystalNotify([profileId]);
  }

  private setReceiveFriendCrystalNotify(profileIds: number[] = []): void {
    this.answered('fastReceiveFriendCrystal');
    for (const profileId of profileIds) {
      this.answered('receiveFriendCrystal', profileId);
      const relation = relationOf(profileId);
      if (!relation) continue;
      relation.received = true;
      relation.update();
    }
    this.crystalsChanged();
  }

  private setRemoveBlackList({ profileId, removed, deleted, friendType }: BlackListRemoval): void {
    this.answered('removeBlackList', profileId);
    if (removed && GameData.relationData.banned(profileId)) {
      TipsView.showAlert('已從黑名單移除');
      const isOther = friendType && friendType !== FRIEND_TYPE_BLACK;
      this.setRelation({ profileId, banned: false, friendType: isOther ? friendType : FRIEND_TYPE_NULL });
    }
    if (deleted) this.forget(profileId);
    this.previewChanged();
  }

  /** Without `banned` it is the other who has black-listed the player. */
  private setAddBlackList(record: RelationRecord): void {
    this.answered('addBlackList', record.profileId);
    const wasBanned = GameData.relationData.banned(record.profileId);
    const relation = this.setRelation({ ...record, friendType: FRIEND_TYPE_BLACK });
    if (wasBanned) return;
    this.dropRecommended(relation.profileId);
    this.previewChanged(relation.friendType);
    if (relation.banned) TipsView.showAlert('您已成功拉黑');
  }

  private setProfilePreview(record: Partial<ProfilePreview>): void {
    const isAwaited = this.answered('getProfilePreview');
    const { relationData } = GameData;
    const { preview } = relationData;
    preview.dropData();
    preview.setData(record);
    relationData.event('PROFILE_PREVIEW_UPDATE');
    if (isAwaited) ProfilePreviewCmd.start(preview);
  }

  private onDaily(): void {
    for (const relation of Object.values(GameData.relationData.relationFriendMap)) {
      relation.received = relation.sended = relation.canReceive = false;
      relation.update();
    }
    this.crystalsChanged();
  }

  private setRelation(record: RelationRecord): RelationFriend {
    const relation = (GameData.relationData.relationFriendMap[record.profileId] ??= new RelationFriend());
    const before = listOf(relation);
    relation.change(record);
    this.listsChanged(listOf(relation), before);
    return relation;
  }

  private forget(profileId: number): void {
    const relation = relationOf(profileId);
    if (!relation) return;
    delete GameData.relationData.relationFriendMap[profileId];
    this.listsChanged(listOf(relation));
  }

  private dropRecommended(profileId: number): void {
    const { relationData } = GameData;
    const list = relationData.recommendList ?? [];
    const index = list.findIndex((one) => one.profileId === profileId);
    if (index < 0) return;
    list.splice(index, 1);
    relationData.event('FRIEND_LIST_UPDATE', RelationList.RECOMMENDED);
  }

  /** Whoever moves between lists takes his waiting crystal along. */
  private listsChanged(...lists: (number | null)[]): void {
    for (const list of new Set(lists)) if (list) GameData.relationData.event('FRIEND_LIST_UPDATE', list);
    this.crystalsChanged();
  }

  private crystalsChanged(): void {
    GameData.relationData.checkTipNum();
    GameData.relationData.event('FRIEND_POINT_UPDATE');
  }

  private previewChanged(friendType?: number): void {
    const values = friendType === undefined ? undefined : { [ProfilePreview.FRIEND_TYPE]: friendType };
    this.notify('RELATION_PROFILE_PREVIEW_UPDATE', values);
  }

  private askForAll(method: string, players: RelationFriend[], withoutAny: string): void {
    if (players.length) this.rpcOnce('relationRO', method, [players.map(({ profileId }) => profileId)], null);
    else TipsView.showAlert(withoutAny);
  }
}

const relationOf = (profileId: number): RelationFriend | undefined =>
  GameData.relationData.relationFriendMap[profileId];

const crystalCounters = () =>
  [CounterId.CRYSTAL_GIFTS, CounterId.CRYSTAL_TAKINGS].map((id) => GameData.profile.getCd(id));

function check(isAllowed: boolean, refusal: string): boolean {
  if (!isAllowed) TipsView.showAlert(refusal);
  return isAllowed;
}

const checkRoomForFriend = () => check(GameData.relationData.canAddAttention(), '好友數量已達上限！');
const checkSendings = () => check(GameData.profile.commonData.canSendFriendCrystal(), '今日贈送次數已達上限！');
const checkTakings = () => check(GameData.profile.commonData.canReceiveFriendCrystal(), '今日領取次數已達上限！');

/** Closing the question is a no. */
function ask(question: string, name: string, yes: () => void): void {
  AlertView.alert(new AlertContext(GameResource.fill(question, TextUtil.escape(name)), yes, false, 'center'));
}
