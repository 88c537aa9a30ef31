import { TipsView } from '@/core/ui';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { Quests } from '@/model/meta/quests/Quests';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { DialogueCmd } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { MazeAltarCmd, MazeShopCmd } from '../../commands';
import { MazePart } from './MazePart';

/** Whoever has something to say says it when the hero is so near, and not every second. */
const [BUBBLE_REACH, BUBBLE_SECONDS] = [700, 5];
const MAZE_BUBBLE = 6;

/** Those who have something for the hero: people, traders, springs and altars. */
export class MazePeople extends MazePart {
  private seconds = 0;

  override listNotify(): void {
    this.hear('MAZE_USER_SPRING', (spring) => this.flow(spring));
    DateUtil.onTimer(this, this.chat);
  }

  /** Those near the hero say something. */
  private chat(): void {
    const { hero, view } = this;
    if (this.isGone || !hero || ++this.seconds % BUBBLE_SECONDS) return;
    for (const figure of view.level.pointViewList) {
      const { point } = figure;
      if (!point.isPoint() || point.hasFlag(MazePoint.FLAG_DONE)) continue;
      if (Astar.distance(hero.x, hero.y, point.x, point.y) >= BUBBLE_REACH) continue;
      const bubble = point.getPointTemplate().getRandomBubble();
      if (bubble) figure.drawSceneDialogues(0, bubble, MAZE_BUBBLE);
    }
  }

  talk(point: MazePoint): void {
    const { dialogue } = point.getPointTemplate();
    const end = (context: DialogueContext) => this.followQuest(point, context);
    if (dialogue.length) DialogueCmd.start(DialogueContext.create(dialogue, end));
  }

  /** He takes the quest that was offered, or goes where he can hand it in. */
  private followQuest({ templateId }: MazePoint, { params, quests }: DialogueContext): void {
    if (params?.type === 'accept') this.getService(QuestsService).accept(Number(params.value));
    if (quests?.status === Quests.STATUS_COMPASSABLE && quests.getTemplate().handNpc === templateId) {
      this.getService(QuestsPathService).pathQuests(quests.templateId);
    }
  }

  trade(trader: MazePoint): void {
    const [first] = trader.getPointTemplate().dialogue;
    const open = () => {
      if (!this.isGone && !this.screen.fights.isOn) MazeShopCmd.start(trader.id);
    };
    if (first) DialogueCmd.start(DialogueContext.create([first], open, { showSkip: true }));
    else open();
  }

  drink(spring: MazePoint): void {
    if (spring.hasFlag(MazePoint.FLAG_USED)) TipsView.showAlert('泉水已經乾涸');
    else this.maze.useSpring(spring.id);
  }

  private flow(spring: MazePoint): void {
    this.view.level.getMazePointView(spring.id)?.changeAction('attack');
    spring.update();
  }

  pray(altar: MazePoint): void {
    if (altar.hasFlag(MazePoint.FLAG_DONE)) TipsView.showAlert('祭壇的祝福已經領取');
    else MazeAltarCmd.start({ mazePointId: altar.id, buffList: altar.buffList });
  }
}
