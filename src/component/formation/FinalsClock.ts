import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { Sprite } from '@/engine';
import type { FinalsRound } from '@/model/meta/tournament/FinalsRound';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

const SIZE = { width: 190, height: 44 };

/** How long the player may still arrange his side for the next game of the finals. */
export class FinalsClock extends Sprite {
  constructor(
    private readonly round: FinalsRound,
    private readonly over: () => void,
  ) {
    super();
    this.size(SIZE.width, SIZE.height);
    this.timerLoop(1000, this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { graphics, round } = this;
    const rest = round.phaseEnd - DateUtil.now();
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'veil', 0, 0, SIZE.width, SIZE.height);
    const text = GameResource.fill('剩餘 {0}', GameResource.getRemainTime(Math.max(0, rest)));
    graphics.fillText(text, SIZE.width / 2, SIZE.height / 2, {
      font: 'title',
      size: 22,
      color: gold[100],
      align: 'center',
      valign: 'middle',
    });
    if (rest <= 0 || !round.isOpen(round.left)) this.over();
  }
}
