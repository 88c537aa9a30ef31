/*
 * Draws a cell as usual and, if it is closed, writes the reason over the closed picture. An open
 * cell or one without data gets no text.
 */
import { CommonFormationGrid } from '@/component/formation/CommonFormationGrid';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { GameResource } from '@/utils/GameResource';

const TEXT_Y = 34;

/** A cell that says why it is closed. */
export class GuTowerFormationGrid extends CommonFormationGrid {
  override draw(): void {
    super.draw();
    const { formationData: data, banSp } = this;
    if (!data || data.isPosOpen()) return;
    const { levelReq = 0 } = GameConfig.getFormationPosTemplate(data.pos) ?? {};
    // The level goes first: at level 20 a cell that needs 30 names that level, even if the point
    // closes it too. A cell without a requirement counts as 0 and gets the other text.
    const isTooHigh = GameData.profile.level < levelReq;
    const text = isTooHigh ? GameResource.fill('{0}解鎖', GameUtil.getShowLevel(levelReq)) : '本關禁用';
    const style = { font: 'body', size: 18, align: 'center', valign: 'middle', strokeWidth: 3 } as const;
    banSp.graphics.fillText(text, 0, TEXT_Y, { ...style, color: onDark.text, stroke: '#3D6D59' });
  }
}
