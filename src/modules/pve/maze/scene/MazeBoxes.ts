import { GameConfig } from '@/conf/GameConfig';
import { MazeSceneCollectTemplate } from '@/conf/maze/MazeSceneCollectTemplate';
import { AwardResultView, ProgressView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import type { MazeBoxOpened } from '@/model/service/pve/maze/MazeLevelService';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { GameResource } from '@/utils/GameResource';
import { SoundUtil } from '@/utils/SoundUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { PROPS } from './MazeActions';
import { MazeSpoils } from './MazeSpoils';

const BOX = 'box';
const TAKES_TIME = 1;
const TURN_MS = 1200;
/** So long at the most the props wait for what flies to them. */
const AWARDS_MS = 10_000;

/** Boxes that the hero opens. */
export abstract class MazeBoxes extends MazeSpoils {
  /** Answers that are still to be shown. The first one shows now. */
  private openings: MazeBoxOpened[] = [];

  override listNotify(): void {
    super.listNotify();
    this.hear('MAZE_OPEN_BOX', (opened) => this.onMazeBoxOpen(opened));
    // It was only tapped: nothing of it opens yet.
    this.hear('UNLOCK_MAZE', () => this.isBoxPending && this.leaveBox());
    this.hear('DIALOGUE_LEFT', () => this.isBoxPending && this.leaveBox());
    this.hear('REQUEST_REFUSED', ({ object, method }) => {
      if (object === 'mazeRO' && method === 'openBox') this.leaveBox();
    });
  }

  private get props() {
    return GameData.itemData.getItemPack(PROPS);
  }

  private get isBoxPending(): boolean {
    return !this.openings.length && !!this.fightPoint?.isCollect() && !this.fightPoint.hasFlag(MazePoint.FLAG_MONSTER);
  }

  /** The hero stands before a box. */
  protected meetBox(point: MazePoint): void {
    const { collectNum = 0, collectNumInitial = 0, showAction } = point.getMazeSceneCollectTemplate() ?? {};
    const monsters = GameData.mazeData.checkHasMonsterExist();
    if (point.boxOpen >= collectNum + collectNumInitial) {
      if (point.isBox()) TipsView.showAlert('寶箱已經空空如也');
      return;
    }
    if (point.isPastBox() && monsters > 0) {
      TipsView.showAlert(GameResource.getResource('擊殺本層所有怪物後可開啟，當前剩餘怪物：{0}', monsters));
      return;
    }
    this.fightPoint = point;
    const dialogue = point.getPointTemplate().getBoxDialogueByNum(point.boxClick);
    const open = () => this.openBoxProgress(point);
    if (dialogue > 0) this.getService(QuestsStoryService).startDialogue(DialogueContext.create([dialogue], open));
    else open();
    if (!showAction) return;
    for (const action of ['run', 'attack'])
      AssetsUtil.preLoadRole({ assets: point.bodyAssets, dir: point.dir, action });
  }

  private openBoxProgress(point: MazePoint): void {
    if (this.isGone) return;
    const template = point.getMazeSceneCollectTemplate();
    const action = GameConfig.getCollectActionTemplate(template?.collectAction ?? 0);
    const open = () => this.onOpenBox(point);
    if (!template?.showProgress) open();
    else if (action?.type === TAKES_TIME) {
      ProgressView.show(SpeedUtil.transformTime(action.target), open, this.view, action.id);
    } else this.leaveBox();
  }

  private onOpenBox(point: MazePoint): void {
    if (this.isGone) return;
    this.lockOperate(BOX);
    this.props.lockUpdate(AWARDS_MS);
    this.maze.openBox(point.id);
  }

  /** One that comes while another box is opening waits for its turn. */
  private onMazeBoxOpen(opened: MazeBoxOpened): void {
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
    const { showAction, sound = 0, effect } = point.getMazeSceneCollectTemplate() ?? {};
    Object.assign(point, { boxClick, boxOpen, flags });
    const end = () => this.onMazeBoxOpenEnd(point, opened);
    if (!showAction || !figure) {
      end();
      return;
    }
    const noise = GameConfig.getSoundTemplate(sound);
    if (noise) SoundUtil.playSound(noise.url, noise.lightenMusic);
    if (effect) figure.addEffect(effect);
    figure.changeAction('run', point.dir, 'attack');
    point.once('ACTION_NEXT', this, end);
  }

  private onMazeBoxOpenEnd(point: MazePoint, { reliableList, mazePointVO }: MazeBoxOpened): void {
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
      AwardResultView.alert({ awardList, proxy: this.view, flyEnd }, () => this.showQuestEffect(point, point));
    } else if (finishState === MazeSceneCollectTemplate.CHEST) TipsView.showAlert('裡面空空如也');
    this.checkGonePoint(point);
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
    else this.endBox();
  }

  /** Nothing has come out of it. */
  private leaveBox(): void {
    this.props.unlockUpdate();
    this.endBox();
  }

  /** The guards may chase him again at once. */
  private endBox(): void {
    this.fightPoint = null;
    if (this.hero) this.hero.protectTime = 0;
    this.unlockOperate(BOX);
  }
}
