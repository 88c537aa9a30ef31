import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Command, type Ctor, Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { currentContest, FARMING, FISHING, HUNTING } from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { ContestFlipCmd, ContestOneTouchCmd, ContestPuzzleCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';

/** The server's object for all contests. */
export const REMOTE = 'contestRO';

const COUNTERS = [CounterId.CONTEST_STROKES, CounterId.CONTEST_PAIRS, CounterId.CONTEST_PUZZLES];

const games: Record<number, Ctor<Command> & { start(): unknown }> = {
  [FISHING]: ContestFlipCmd,
  [HUNTING]: ContestPuzzleCmd,
  [FARMING]: ContestOneTouchCmd,
};

declare module '@/core/mvc' {
  interface Answers {
    41002: Goods[]; // for a game that was won
    41007: number; // the contest whose game may be played
    41008: number; // the next puzzle
    41009: number[]; // the figures up to the next one
  }
}

/** The small games between the days of a contest: creels, a puzzle, figures of one stroke. */
export class ContestGameService extends Service {
  /** A game that was won and not yet answered, with the rewarded plays that were left. */
  private won: { contestType: number; left: number } | null = null;
  /** What it has brought, while its result still shows. */
  private gained: Goods[] = [];
  private isResultShown = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(41002, this.setContestFlipAward);
    this.onRpc(41007, this.setContestFlipCount);
    this.onRpc(41008, this.setContestPuzzleUpdate);
    this.onRpc(41009, this.setContestOneTouchUpdate);
    this.onNotify('LOGOUT', () => {
      this.gained = [];
    });
  }

  override onInitialize() {
    super.onInitialize();
    for (const id of COUNTERS) GameData.profile.getCd(id).onUpdate(this, this.checkContestFlipTip);
    this.checkContestFlipTip();
    this.claimAgain();
  }

  private get type(): number {
    return GameData.globalInfo.contestType;
  }

  /** Asks for the small game of the contest. The answer opens it. */
  checkContestFlipCount(): void {
    this.rpcOnce(REMOTE, 'checkContestFlipCount', [], null);
  }

  /** The small game was won: that pays while rewarded plays are left. */
  receiveFlipAward(): void {
    const { type: contestType } = this;
    const template = GameConfig.getContestFlipTemplate(contestType);
    if (!template) return;
    const left = template.cd > 0 ? GameData.profile.getCd(template.cd).getValue() : 0;
    if (template.cd > 0 && left <= 0) return;
    this.won = { contestType, left };
    this.rpcOnce(REMOTE, 'receiveFlipAward', [contestType]);
  }

  /** While the result of a game shows, its awards wait. */
  showResult(isShown: boolean): void {
    this.isResultShown = isShown;
    if (isShown || !this.gained.length) return;
    AwardResultView.alert({ awardList: this.gained });
    this.gained = [];
  }

  /** The line broke after a game was won. With no play spent the server hasn't heard of it. */
  private claimAgain() {
    const { won, type } = this;
    this.won = null;
    if (!won || !GameData.reconnect || won.contestType !== type) return;
    const { cd = 0 } = GameConfig.getContestFlipTemplate(type) ?? {};
    if (cd > 0 && GameData.profile.getCd(cd).getValue() === won.left) this.receiveFlipAward();
  }

  private setContestFlipAward(awards: Goods[]) {
    this.answered('receiveFlipAward');
    this.won = null;
    this.gained = AwardItem.generate(awards);
    if (!this.isResultShown) this.showResult(false);
  }

  private setContestFlipCount(contestType: number) {
    const isAwaited = this.answered('checkContestFlipCount');
    if (contestType !== this.type) return;
    if (isAwaited) games[contestType]?.start();
    this.checkContestFlipTip();
  }

  checkContestFlipTip(): void {
    CallLater.add(this, this.doCheckContestFlipTip);
  }

  private doCheckContestFlipTip() {
    const contest = currentContest();
    if (!contest) return;
    const { cd = 0 } = GameConfig.getContestFlipTemplate(this.type) ?? {};
    const isPaid = cd > 0 && GameData.profile.getCd(cd).getValue() > 0;
    GameData.featureData.getFeature(contest.game).setTipNum(Number(isPaid));
  }

  private setContestPuzzleUpdate(puzzleId: number) {
    GameData.contestData.puzzleId = puzzleId;
  }

  private setContestOneTouchUpdate(figures: number[] = []) {
    GameData.globalInfo.farmOneTouchRefreshs = figures;
  }
}
