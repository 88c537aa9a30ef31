import { ResultPopup, RoleView } from '@/component';
import type { Named } from '@/component/layout';
import { RoleData } from '@/model/meta/look/RoleData';
import type { Maze } from '@/model/meta/maze/Maze';
import type layout from './MazePassView.layout';

const ISLE = 2.3;
/** The colour of the disc behind it. */
const QUALITY = 5;

export interface MazePassView extends Named<typeof layout> {}

/** The next difficulty of a maze is open. It goes by itself. */
export class MazePassView extends ResultPopup {
  constructor(private readonly maze: Maze) {
    super({ frame: 'stage', quality: QUALITY, title: '迷宮解鎖', count: 'atOnce', tap: 'anywhere' });
  }

  override createChildren(): void {
    super.createChildren();
    const { maze } = this;
    const { name, assets } = maze.getTemplate();
    const difficulty = maze.getMazeRatioTemplateByType(maze.getNextType())?.name ?? '';
    this.nameLabel.text = `${name}·${difficulty}已解鎖`;
    const isle = this.figure.addChild(new RoleView());
    isle.y = 60;
    isle.hasShadow = false;
    isle.setData(Object.assign(new RoleData(), { bodyAssets: assets, scale: ISLE }), true);
  }
}
