import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ElfPositionView } from './ElfPositionView';

/** The middles of the bases, in the order of the positions, on a field of 720 by 720. */
const PLACES = [
  [360, 220],
  [120, 340],
  [242, 630],
  [478, 630],
  [600, 340],
];

/** The five positions on their terrace. */
export class ElfField extends Sprite {
  /** In the order of the positions. */
  readonly posViewList = GameData.elfData.positionList.map((position, i) => {
    const view = new ElfPositionView(position);
    return view.pos(PLACES[i][0] - view.width / 2, PLACES[i][1] - view.height / 2);
  });

  constructor() {
    super();
    this.addChildren(...[...this.posViewList].sort((a, b) => a.y - b.y));
  }

  /** No figure is on its way any more. */
  showAll(): void {
    for (const view of this.posViewList) view.changeVisible(true);
  }
}
