import { openLid, workAtBox } from '@/component/scene';
import { AwardItem } from '@/conf/item/AwardItem';
import { MazeSceneCollectTemplate } from '@/conf/maze/MazeSceneCollectTemplate';
import { AwardResultView, TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import type { MazeBoxOpened } from '@/model/service/pve/maze/MazeLevelService';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { MazePart } from './MazePart';

const TURN_MS = 1200;
/** So long at the most the props wait for what flies to them. */
const AWARDS_MS = 10_000;

/** Boxes that the hero opens. */
export class MazeBoxes extends MazePart {
  /** Answers that are still to be shown. The first one shows now. */
  private openings: MazeBoxOpened[] = [];

  override listNotify(): void {
    this.hear('MAZE_OPEN_BOX', (opened) => this.onOpened(opened));
    // It was only tapped: nothing of it opens yet.
    this.hear('UNLOCK_MAZE', () => this.isPending && this.leave());
    this.hear('DIALOGUE_LEFT', () => this.isPending && this.leave());
    this.hear('REQUEST_REFUSED', ({ object, method }) => {
      if (object === 'mazeRO' && method === 'openBox') this.leave();
    });
  }

  private get isPending(): boolean {
    const { met } = this.screen;
    return !this.openings.length && !!met?.isCollect() && !met.hasFlag(MazePoint.FLAG_MONSTER);
  }

  /** The hero stands before a box. */
  approach(point: MazePoint): void {
    const { collectNum = 0, collectNumInitial = 0, showAction } = point.getMazeSceneCollectTemplate() ?? {};
    const monsters = GameData.mazeData.checkHasMonsterExist();
    if (point.boxOpen >= collectNum + collectNumInitial) {
      if (point.isBox()) TipsView.showAlert('寶箱已經空空如也');
      return;
    }
    if (point.isPastBox() && monsters > 0) {
      TipsView.showAlert(GameResource.fill('擊殺本層所有怪物後可開啟，當前剩餘怪物：{0}', monsters));
      return;
    }
    this.screen.met = point;
    const dialogue = point.getPointTemplate().getBoxDialogueByNum(point.boxClick);
    const open = () => this.work(point);
    if (dialogue > 0) this.getService(QuestsStoryService).startDialogue(DialogueContext.create([dialogue], open));
    else open();
    if (!showAction) return;
    for (const action of ['run', 'attack'])
      AssetsUtil.preLoadRole({ assets: point.bodyAssets, dir: point.dir, action });
  }

  private work(point: MazePoint): void {
    if (this.isGone) return;
    const { showProgress, collectAction = 0 } = point.getMazeSceneCollectTemplate() ?? {};
    const open = () => this.open(point);
    if (!showProgress) open();
    else if (!workAtBox(collectAction, this.view, open)) this.leave();
  }

  private open(point: MazePoint): void {
    if (this.isGone) return;
    this.hold();
    this.props.lockUpdate(AWARDS_MS);
    this.maze.openBox(point.id);
  }

  /** One that comes while another box is opening waits for its turn. */
  private onOpened(opened: MazeBoxOpened): void {
    if (this.openings.push(opened) === 1) this.playOpening(opened);
  }

  private playOpening(opened: MazeBoxOpened): void {
    const { id, boxClick = 0, boxOpen = 0, flags = 0 } = opened;
    const point = GameData.mazeData.pointMap[id];
    if (!point) {
      this.openNext();
      return;
    }
    const figure = this.view.level.getMazePointView(id);
    const template = point.getMazeSceneCollectTemplate();
    Object.assign(point, { boxClick, boxOpen, flags });
    const end = () => this.showContent(point, opened);
    if (template?.showAction && figure) openLid(figure, template, this, end);
    else end();
  }

  private showContent(point: MazePoint, { reliableList, mazePointVO }: MazeBoxOpened): void {
    if (this.isGone) return;
    const { finishState } = point.getMazeSceneCollectTemplate() ?? {};
    const awardList = AwardItem.generate(reliableList);
    const flyEnd = () => this.props.unlockUpdate();
    if (!awardList.length) flyEnd();
    if (mazePointVO) {
      const { id, x, y } = point;
      this.turn(MazePoint.create({ id, x, y, ...mazePointVO }));
      return;
    }
    if (awardList.length) {
      AwardResultView.alert({ awardList, proxy: this.view, flyEnd }, () =>
        this.screen.spoils.showProgress(point, point),
      );
    } else if (finishState === MazeSceneCollectTemplate.CHEST) TipsView.showAlert('裡面空空如也');
    this.view.level.checkGone(point);
    this.openNext();
  }

  /** It was no box. Before it goes after the hero it tells him so. */
  private turn(monster: MazePoint): void {
    const { view } = this;
    view.level.changePointAssets(monster);
    view.timerOnce(SpeedUtil.transformTime(TURN_MS), this, () => {
      const figure = view.level.getMazePointView(monster.id);
      if (figure) figure.followNeedCheck = true;
    });
    this.openNext();
  }

  private openNext(): void {
    this.openings.shift();
    if (this.openings.length) this.playOpening(this.openings[0]);
    else this.end();
  }

  /** Nothing has come out of it. */
  private leave(): void {
    this.props.unlockUpdate();
    this.end();
  }

  /** The guards may chase him again at once. */
  private end(): void {
    this.screen.met = null;
    if (this.hero) this.hero.protectTime = 0;
    this.free();
  }
}
