import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { drawPicture, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FinalsRound } from '@/model/meta/tournament/FinalsRound';
import { follow } from '@/model/meta/Updater';
import { FightWarriorToolTip } from '../tooltip/FightWarriorToolTip';
import { TooltipSprite } from '../tooltip/TooltipSprite';
import type layout from './FinalsRivalView.layout';

const CELLS = 9;
const CELL = 54;
const STEP = 58;
const LEFT = 8;
const TOP = 36;
/** Of his turn, in the corner of his cell. */
const BADGE = 24;
const TEXT = { font: 'title', align: 'center', valign: 'middle' } as const;

export interface FinalsRivalView extends Named<typeof layout> {}

/** The other side of a match in the finals, while the player arranges his own: who stands where, as far as he may see it. */
export class FinalsRivalView extends View {
  private readonly cells = Array.from({ length: CELLS }, () => new TooltipSprite());

  constructor(private readonly round: FinalsRound) {
    super();
    this.createView('FinalsRivalView');
    for (const cell of this.cells) this.boardView.addChild(cell).size(CELL, CELL).tooltipClass = FightWarriorToolTip;
    follow(this, round, this.draw);
    this.draw();
  }

  private draw(): void {
    const { round } = this;
    const { graphics } = this.boardView;
    const { right } = round;
    const isHidden = round.isHidden(right);
    graphics.clear();
    graphics.fillText(isHidden ? '對方陣型隱藏' : '對方陣型', this.width / 2, 19, {
      ...TEXT,
      size: 20,
      color: onDark.text,
    });
    for (let pos = 0; pos < CELLS; pos++) {
      const x = LEFT + STEP * (pos % 3);
      // Their front row is the one nearest to the player.
      const y = TOP + STEP * (2 - Math.floor(pos / 3));
      TextureUtil.drawSkin(graphics, 'veil', x, y, CELL, CELL);
      const warrior = isHidden ? null : right.formation.getWarriorByPos(pos);
      this.cells[pos].pos(x, y).tooltipData = warrior;
      if (warrior) {
        drawPicture(graphics, AssetsUtil.getRoleHeadUrl(warrior.bodyAssets), x + 2, y + 2, CELL - 4, CELL - 4);
        const corner = CELL - BADGE + 2;
        drawPicture(graphics, warrior.getFightIndexTitle(), x + corner, y + corner, BADGE, BADGE);
      } else if (isHidden)
        graphics.fillText('？', x + CELL / 2, y + CELL / 2, { ...TEXT, size: 26, color: onDark.soft });
    }
  }
}
