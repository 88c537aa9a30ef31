import { ResultPopup, RoleBonesView } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import type { Maze } from '@/model/meta/maze/Maze';
import type layout from './MazePassView.layout';

const SCALE = 0.85;
/** The colour of the disc behind him. */
const QUALITY = 5;

export interface MazePassView extends Named<typeof layout> {}

/** The next difficulty of a maze is open, and its boss waits there. It goes by itself. */
export class MazePassView extends ResultPopup {
  constructor(private readonly maze: Maze) {
    super({ frame: 'stage', quality: QUALITY, title: '迷宮解鎖', count: 'atOnce', tap: 'anywhere' });
  }

  override createChildren(): void {
    super.createChildren();
    const { maze } = this;
    const { id, name } = maze.getTemplate();
    const difficulty = maze.getMazeRatioTemplateByType(maze.getNextType())?.name ?? '';
    this.nameLabel.text = `${name}·${difficulty}已解鎖`;
    const boss = GameConfig.getSheetList('mazePoint', 'id').findLast(
      ({ type, room }) => type === MazePointType.BOSS && GameConfig.getMazeRoomTemplate(room)?.maze === id,
    );
    const figure = this.figure.addChild(new RoleBonesView());
    figure.scale(SCALE).setData(boss?.assets ?? 0);
  }
}
