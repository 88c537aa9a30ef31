/*
 * An abstract layer over FestivalGames that gives a festival service its walks. It sends the
 * requests, takes the answers numbered 66051 to 66054, and keeps the lists of made and rewarded
 * walks on the festival record of the player's profile. Walks are checked after those lists
 * change, and the dot's number is worked out in a later call. A finished walk also plays a text
 * effect, which leads on to the festival page.
 */
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView, TipsView } from '@/core/ui';
import { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import { GameData } from '@/model/meta/GameData';
import { FestivalCmd } from '@/modules/activity/commands';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { GameUtil } from '@/utils/GameUtil';
import { FestivalGames } from './FestivalGames';
import { REMOTE } from './FestivalLogins';

const WALKS = 501823;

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

/** Places to find by their pictures. Its codes begin at 66051. */
export abstract class FestivalWalks extends FestivalGames {
  override onRegister() {
    super.onRegister();
    this.onRpc(66051, this.setFinishFestivalWalkSucc);
    this.onRpc(66052, this.setReceiveFestivalWalkAward);
    this.onRpc(66053, (dramas) => this.resetFestivalWalkData(dramas ?? []));
    this.onRpc(66054, (lists) => {
      const { festivalData: record } = GameData.profile;
      // A null list is stored as an empty one, because the handlers below spread these fields and
      // would throw on null.
      record.festivalWalkAvailbles = lists.festivalWalkAvailbles ?? [];
      record.festivalWalkReceiveds = lists.festivalWalkReceiveds ?? [];
      this.checkFestivalWalk();
      this.notify('FESTIVAL_WALK_UPDATE');
    });
  }

  getFestivalWalkData(): void {
    this.rpc(REMOTE, 'getFestivalWalkData');
  }

  /** Brings all walks up to date with what the player has done. */
  checkFestivalWalk(): void {
    const { festivalWalkMap: walks } = GameData.profile.festivalData;
    for (const { id } of GameConfig.getSheetList('festivalWalk', 'id')) {
      // The map is filled from the config sheet, so a walk the player has never touched also gets
      // an object and a status.
      walks[id] ??= new FestivalWalk(id);
      walks[id].checkStatus();
    }
    this.checkFestivalWalkTip();
  }

  checkFestivalWalkTip(): void {
    GameUtil.addCallLater(this, this.doCheckFestivalWalkTip);
  }

  finishFestivalWalk(walkId: number): void {
    this.rpcOnce(REMOTE, 'finishFestivalWalk', [walkId]);
  }

  receiveFestivalWalkAward(walkId: number): void {
    this.rpcOnce(REMOTE, 'receiveFestivalWalkAward', [walkId]);
  }

  expireFestivalWalks(): void {
    this.notify('FESTIVAL_WALK_EXPIRE');
    this.checkFestivalWalkTip();
  }

  private doCheckFestivalWalkTip() {
    // Picks the test by the MADE flag: isDue for a walk that is made, isScenePass for one that is
    // not. No walk is counted twice.
    const waits = (walk: FestivalWalk) => (walk.hasFlag(FestivalWalk.MADE) ? walk.isDue() : walk.isScenePass());
    GameData.featureData.getFeature(WALKS).setTipNum(GameData.profile.festivalData.getOpenWalks().filter(waits).length);
  }

  private setFinishFestivalWalkSucc(walkId: number) {
    const { festivalData: record } = GameData.profile;
    this.answered('finishFestivalWalk', walkId);
    record.festivalWalkAvailbles = [...new Set([...record.festivalWalkAvailbles, walkId])];
    // The map may lack this walk. Its id is recorded all the same, and the next checkFestivalWalk
    // creates the walk and checks it.
    record.festivalWalkMap[walkId]?.checkStatus();
    this.checkFestivalWalkTip();
    record.currFestivalWalkId = walkId;
    const words = AssetsUtil.getTextEffectUrl('festival_walk_succ');
    // The page opens from the last argument, the end callback, so currFestivalWalkId must be set
    // by then.
    TipsView.showTextTweenEffect(words, 'text_normal_bomb', null, undefined, undefined, undefined, () =>
      this.openFestivalWalk(),
    );
  }

  private openFestivalWalk() {
    if (GameData.featureData.isFeatureOpen(WALKS)) FestivalCmd.start(WALKS);
  }

  private setReceiveFestivalWalkAward(walkId: number) {
    const { festivalData: record } = GameData.profile;
    const walk = record.festivalWalkMap[walkId];
    this.answered('receiveFestivalWalkAward', walkId);
    record.festivalWalkReceiveds = [...new Set([...record.festivalWalkReceiveds, walkId])];
    walk?.checkStatus();
    // Without a walk object there is no template to read the awards from, so no window opens. The
    // dot and the notification still follow.
    if (walk) AwardResultView.alert({ awardList: walk.getTemplate().finishAwards });
    this.checkFestivalWalkTip();
    this.notify('FESTIVAL_WALK_UPDATE');
  }

  private resetFestivalWalkData(dramas: number[]) {
    const { dramaData, profile } = GameData;
    const { simpleData, festivalData: record } = profile;
    // A drama is held in two places, the list of finished ids and a flag for each id, and both
    // must forget it. With finishDrama [1, 2, 3] and dramas [2], the list becomes [1, 3] and
    // finished[2] false.
    simpleData.finishDrama = simpleData.finishDrama.filter((id) => !dramas.includes(id));
    for (const id of dramas) dramaData.finished[id] = false;
    record.festivalWalkAvailbles = record.festivalWalkReceiveds = [];
    // Runs after the lists are emptied, so that the walks are checked against the new run.
    this.checkFestivalWalk();
  }
}
