import { onDark } from '@/component/layout/tokens';
import { UNRANKED } from '@/component/rank/Ranked';
import { measureTextWidth } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { FightResultInfoWinView } from './FightResultInfoWinView';

const TEXT_Y = 44;
const RANKS_Y = 106;
/** From the arrow to the ranks on its sides. */
const GAP = 44;
const RANK = { font: 'title', size: 40, valign: 'middle' } as const;
const ARROW = [-20, -6, 2, -6, 2, -15, 20, 0, 2, 15, 2, 6, -20, 6];

/** A won challenge: the old rank and the new one. */
export class FightResultArenaWinView extends FightResultInfoWinView {
  protected override drawDetails(): void {
    if (!this.win) return;
    const { oldRank = 0, rank = 0 } = this.result;
    const { graphics } = this.infoView;
    const [x, y] = [this.infoImg.width / 2, this.infoImg.height + RANKS_Y];
    // The first challenge of all has no rank to rise from.
    const place = (value: number) => (value > 0 ? GameResource.fill('第{0}名', value) : UNRANKED);
    this.drawInfo(TEXT_Y, '恭喜您挑戰<#o>{0}<#n>成功，排名上升', this.record.defender.name);
    graphics.fillText(place(oldRank), x - GAP, y, { ...RANK, color: onDark.warn, align: 'right' });
    graphics.drawPoly(x, y, ARROW, onDark.soft);
    graphics.fillText(place(rank), x + GAP, y, { ...RANK, color: onDark.good });
    const end = x + GAP + measureTextWidth(place(rank), RANK.size, RANK.font);
    graphics.drawPoly(end + 22, y, [-11, 9, 0, -11, 11, 9], onDark.good);
  }
}
