/*
 * Keeps the festival walks in step with the server. Requests go out as remote calls, and the
 * numbered answers come back to handlers that store which walks are made and which awards are
 * taken in the walks data shared through GameData. A handler writes its list first and calls
 * checkStatus on the walks afterwards. The number on the feature's dot comes last, through a check
 * that is put off until later.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView, TipsView } from '@/core/ui';
import { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import { GameData } from '@/model/meta/GameData';
import { FestivalCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { FestivalEventService, REMOTE } from './FestivalEventService';

declare module '@/core/mvc' {
  interface Answers {
    66051: number; // the walk that was made
    66052: number; // the walk whose award was taken
    66053: number[] | null; // a new run begins: its dramas come again
    66054: { festivalWalkAvailbles: number[] | null; festivalWalkReceiveds: number[] | null };
  }
  interface Notifications {
    FESTIVAL_WALK_UPDATE: undefined;
  }
}

/** Places to find by their pictures. */
export class FestivalWalkService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(66051, this.setFinishFestivalWalkSucc);
    this.onRpc(66052, this.setReceiveFestivalWalkAward);
    // Null counts as no dramas: the drama records keep their content, but both walk lists are
    // still emptied.
    this.onRpc(66053, (dramas) => this.resetFestivalWalkData(dramas ?? []));
    this.onRpc(66054, (lists) => {
      const { walks } = this;
      walks.festivalWalkAvailbles = lists.festivalWalkAvailbles ?? [];
      walks.festivalWalkReceiveds = lists.festivalWalkReceiveds ?? [];
      this.checkFestivalWalk();
      this.notify('FESTIVAL_WALK_UPDATE');
    });
    this.onActivity(ActivityId.FESTIVAL_WALK, { start: this.getFestivalWalkData, stop: this.expireFestivalWalks });
  }

  private get walks() {
    return GameData.festivalData.walks;
  }

  protected renew(): void {
    this.getFestivalWalkData();
    this.checkFestivalWalk();
  }

  protected override onDaily(): void {
    this.checkFestivalWalk();
  }

  getFestivalWalkData(): void {
    this.rpc(REMOTE, 'getFestivalWalkData');
  }

  /** Brings all walks up to date with what the player has done. */
  checkFestivalWalk(): void {
    const { festivalWalkMap: walks } = this.walks;
    for (const { id } of GameConfig.getSheetList('festivalWalk', 'id')) {
      // A walk is created when its id is first met in the sheet and the same object is kept
      // afterwards, so later rounds only check its status.
      walks[id] ??= new FestivalWalk(id);
      walks[id].checkStatus();
    }
    this.checkFestivalWalkTip();
  }

  checkFestivalWalkTip(): void {
    CallLater.add(this, this.doCheckFestivalWalkTip);
  }

  finishFestivalWalk(walkId: number): void {
    // The handler of 66051 calls answered with this same request name and walk id, so the two must
    // stay alike.
    this.rpcOnce(REMOTE, 'finishFestivalWalk', [walkId]);
  }

  receiveFestivalWalkAward(walkId: number): void {
    this.rpcOnce(REMOTE, 'receiveFestivalWalkAward', [walkId]);
  }

  private expireFestivalWalks(): void {
    this.notify('FESTIVAL_WALK_EXPIRE');
    this.checkFestivalWalkTip();
  }

  private doCheckFestivalWalkTip() {
    // A made walk counts when it is due, an unmade one when its scene is passed. Of three open
    // walks, one made and due, one made but not due and one unmade with its scene passed, the dot
    // shows 2.
    const waits = (walk: FestivalWalk) => (walk.hasFlag(FestivalWalk.MADE) ? walk.isDue() : walk.isScenePass());
    GameData.featureData.getFeature(FeatureId.FESTIVAL_WALK).setTipNum(this.walks.getOpenWalks().filter(waits).length);
  }

  private setFinishFestivalWalkSucc(walkId: number) {
    const { walks } = this;
    this.answered('finishFestivalWalk', walkId);
    // The Set keeps an id single if it comes twice: [3, 5] with 5 stays [3, 5], with 7 it becomes
    // [3, 5, 7].
    walks.festivalWalkAvailbles = [...new Set([...walks.festivalWalkAvailbles, walkId])];
    walks.festivalWalkMap[walkId]?.checkStatus();
    this.checkFestivalWalkTip();
    // Set before the effect starts, because the page opens from the effect's end callback.
    walks.currFestivalWalkId = walkId;
    TipsView.showTextTweenEffect('festival_walk_succ', { end: () => this.openFestivalWalk() });
  }

  private openFestivalWalk() {
    // Asked only when the effect has ended, as the feature may have closed in the meantime.
    if (GameData.featureData.isFeatureOpen(FeatureId.FESTIVAL_WALK)) FestivalCmd.start(FeatureId.FESTIVAL_WALK);
  }

  private setReceiveFestivalWalkAward(walkId: number) {
    const { walks } = this;
    const walk = walks.festivalWalkMap[walkId];
    this.answered('receiveFestivalWalkAward', walkId);
    walks.festivalWalkReceiveds = [...new Set([...walks.festivalWalkReceiveds, walkId])];
    walk?.checkStatus();
    if (walk) AwardResultView.alert({ awardList: walk.getTemplate().finishAwards });
    this.checkFestivalWalkTip();
    this.notify('FESTIVAL_WALK_UPDATE');
  }

  private resetFestivalWalkData(dramas: number[]) {
    const { dramaData, profile } = GameData;
    const { simpleData } = profile;
    const { walks } = this;
    simpleData.finishDrama = simpleData.finishDrama.filter((id) => !dramas.includes(id));
    for (const id of dramas) dramaData.finished[id] = false;
    // Both fields now hold one and the same array, so nothing may push into either. The answer
    // handlers assign new arrays instead.
    walks.festivalWalkAvailbles = walks.festivalWalkReceiveds = [];
    this.checkFestivalWalk();
  }
}
