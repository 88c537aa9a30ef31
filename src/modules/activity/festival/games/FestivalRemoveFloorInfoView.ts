import { ActivityId } from '@/conf/activity/ActivityId';
import { drawPicture, Sprite } from '@/engine';
import type { FestivalRemoveFloor } from '@/model/meta/festival/FestivalRemoveFloor';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { GameInfoView } from './GameInfoView';

/** The kinds of the level lie side by side in the well, closer where there are many. */
const WELL = { width: 636, height: 174, margin: 24 };
const TILE = { width: 86, height: 90, picture: 64 };
const GAP = 12;

/** The page of the tile game. */
export class FestivalRemoveFloorInfoView extends GameInfoView {
  private readonly kinds = new Sprite();

  constructor() {
    super(ActivityId.FESTIVAL_REMOVE_FLOOR, 501807, {
      picture: 'ui/bg/festival/removefloor.jpg',
      title: '磚瓦消消樂',
      mark: '瓦',
      rule: 6906,
    });
  }

  protected get hasPlayedToday(): boolean {
    return DateUtil.isToday(GameData.festivalData.games.festivalGameTime);
  }

  override createChildren(): void {
    super.createChildren();
    this.stageBox.addChild(this.kinds);
  }

  setData(removeFloor: FestivalRemoveFloor | null): void {
    if (!removeFloor) return;
    const { level, types, award } = removeFloor;
    this.stageLabel.text = GameResource.fill('第{0}關', level);
    this.drawKinds(types);
    this.drawAward(award, GameData.festivalData.games.hasTakenGameAward());
    this.drawButtonLabel();
  }

  private drawKinds(types: readonly number[]): void {
    const { graphics } = this.kinds;
    const room = WELL.width - 2 * WELL.margin - TILE.width;
    const step = Math.min(TILE.width + GAP, room / Math.max(1, types.length - 1));
    const left = (WELL.width - TILE.width - (types.length - 1) * step) / 2;
    const top = (WELL.height - TILE.height) / 2;
    graphics.clear();
    for (const [i, type] of types.entries()) {
      const [x, y] = [left + i * step, top + (i % 2 ? 10 : -10)];
      const inset = (TILE.width - TILE.picture) / 2;
      drawPicture(graphics, 'ui/removefloor/item_bg.png', x, y, TILE.width, TILE.height);
      drawPicture(graphics, `ui/removefloor/${type}.png`, x + inset, y + inset - 2, TILE.picture, TILE.picture);
    }
  }
}
