/*
 * Keeps the treasure map in step with the server, from single clues up to the award for the whole
 * map. Full records and clue lists replace or extend openTreasureData and go through
 * treasureChanged, which updates listeners, the quest path and the red dot. A single changed clue
 * has its own way, because a finished one also brings a banner and then the scene of its piece.
 * The award's answer marks the map as taken before the window opens.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import type { ClueRecord, TreasureRecord } from '@/model/meta/activity/OpenTreasureData';
import { GameData } from '@/model/meta/GameData';
import { afterBanner } from '@/model/service/common/quests/stage';
import { OpenTreasureCmd } from '@/modules/activity/commands';
import { REMOTE } from './openActivity';

const FEATURE = 5011;
/** The banner that says that a line of quests is done. */
const FINISHED = 3;

declare module '@/core/mvc' {
  interface Answers {
    3640: TreasureRecord;
    3641: ClueRecord; // the clue that has changed
    3642: null; // the award of the whole map was taken
    3643: ClueRecord[] | null; // the clues that are out
  }
}

/** The treasure map: clues come out, and each brings a piece. */
export class OpenTreasureService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(3640, this.setTreasureUpdate);
    this.onRpc(3641, this.setFragmentUpdate);
    this.onRpc(3642, this.setTreasureAward);
    this.onRpc(3643, this.setTreasureQuestsUpdate);
    this.onActivity(ActivityId.OPEN_TREASURE, { stop: this.reset });
  }

  override onInitialize() {
    super.onInitialize();
    // The fragments are checked first, since checkTip reads their list.
    GameData.openTreasureData.checkFragmentList();
    this.checkTip();
  }

  receiveTreasureAward(): void {
    this.rpcOnce(REMOTE, 'receiveTreasureAward');
  }

  /** A clue waits for the player. */
  checkTip(): void {
    const hasClue = GameData.openTreasureData.fragmentList.some((fragment) => fragment.isAccepted());
    // The dot is 0 or 1, however many clues wait.
    GameData.featureData.getFeature(FEATURE).setTipNum(Number(hasClue));
  }

  private reset() {
    const { openTreasureData, profile } = GameData;
    profile.activityData.openTreasureReceived = false;
    openTreasureData.init();
    this.treasureChanged();
  }

  private setTreasureUpdate(record: TreasureRecord) {
    GameData.openTreasureData.setData(record);
    this.treasureChanged();
  }

  private setTreasureQuestsUpdate(clues: ClueRecord[] | null) {
    GameData.openTreasureData.setClues(clues);
    this.treasureChanged();
  }

  private setFragmentUpdate(clue: ClueRecord) {
    const { openTreasureData } = GameData;
    const fragment = openTreasureData.getFragmentByClue(clue.templateId);
    // A clue that belongs to no fragment is dropped whole: nothing is stored or announced.
    if (!fragment) return;
    // The clue is stored before isFinished is asked, so that the answer rests on the new state.
    openTreasureData.setClues([clue]);
    if (fragment.isFinished()) {
      // The piece is held back first, and its scene is registered with afterBanner before the
      // banner is shown. Turned round, the banner could come up with no follow-up waiting for it.
      fragment.showFragment = false;
      afterBanner(clue, () => OpenTreasureCmd.start(fragment.pos));
      TipsView.showQuestsUpdate(FINISHED, fragment);
    }
    fragment.update();
    this.notify('QUESTS_PATH_UPDATE');
    this.checkTip();
  }

  /**
   * The message carries nothing to read; its arrival alone means that the award was taken.
   */
  private setTreasureAward(_: Answers[3642]) {
    this.answered('receiveTreasureAward');
    const { openTreasureData, profile } = GameData;
    // The flag is set before both updates, so that their listeners already see the award as taken.
    profile.activityData.openTreasureReceived = true;
    profile.activityData.update();
    openTreasureData.update();
    AwardResultView.alert({ awardList: openTreasureData.getAwardTemplate()?.awardItems ?? [] });
  }

  private treasureChanged() {
    GameData.openTreasureData.update();
    this.notify('QUESTS_PATH_UPDATE');
    this.checkTip();
  }
}
