/*
 * Adapts the formation to a point of the tower: it narrows the usable cells, draws the star
 * conditions at the upper right and offers the start button to the guide. All of this hangs on the
 * point found by the defender's player id. Its mediator reads the same point for the start.
 */
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { GuTowerPointTemplate } from '@/conf/trial/trial';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FightFormationView } from '../FightFormationView';
import { drawStars } from './drawStars';
import { GuTowerFormationGrid } from './GuTowerFormationGrid';

const BOARD = { width: 300, height: 190, y: 10, right: 6 };
export const START_GUIDE = 27508;

/** The line-up at a point of the gu tower, which may close cells, and asks for more than a victory. */
export class GuTowerFightFormationView extends FightFormationView {
  get point(): GuTowerPointTemplate | null {
    return GameConfig.getGuTowerPointTemplate(this.record.defender.playerId);
  }

  override createChildren(): void {
    super.createChildren();
    this.openGroupBtn.visible = false;
  }

  override getUsablePosList(): number[] {
    const { formationPositionList = [] } = this.point ?? {};
    // A cell must be usable in general and allowed by the point: 0, 1, 2 and 1, 2, 5 leave 1 and
    // 2. Without a point, or without a list in it, no cell is usable.
    return super.getUsablePosList().filter((pos) => formationPositionList.includes(pos));
  }

  override drawConditionDesc(): void {
    const { point, container } = this;
    if (!point) return;
    const { width, height, y, right } = BOARD;
    // Keeps the board 6 from the right edge: on a view 720 wide it starts at 414. Title and stars
    // are placed relative to this corner.
    const x = this.width - width - right;
    const { graphics } = container;
    TextureUtil.drawSkin(graphics, 'board', x, y, width, height);
    const style = { font: 'title', size: 26, color: gold[100], align: 'center', valign: 'middle' } as const;
    graphics.fillText('星級條件', x + width / 2, y + 32, style);
    drawStars(graphics, point.starDesc, { x: x + 22, y: y + 74, step: 38, size: 20 });
  }

  override getGuideList(): number[] {
    return [START_GUIDE];
  }

  override getGuideTarget(id: number): Sprite | null {
    const isOpen = GameData.featureData.isFeatureOpen(FeatureId.GU_TOWER);
    return id === START_GUIDE && this.visible && isOpen ? this.startBtn : null;
  }

  override getGuideRect(): Rect | null {
    return null;
  }

  protected override createGrid(): GuTowerFormationGrid {
    // These cells write on themselves why they are closed, which the narrowed list above makes
    // necessary.
    return new GuTowerFormationGrid();
  }
}
