import { FightWarriorToolTip, WarriorView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import type { WarriorSource } from '@/component/warrior/shownWarrior';
import { Sprite } from '@/engine';
import { FightWarrior } from '@/model/meta/fight/FightWarrior';

const [WIDTH, HEIGHT] = [628, 102];
const CELL = 80;
const PLACES = 6;
const [X, GAP] = [112, 4];

/** A team in one line. */
export class ResonateArenaTeamListView extends Sprite {
  constructor(num: number, warriors: readonly WarriorSource[]) {
    super();
    const { graphics } = this;
    const y = (HEIGHT - CELL) / 2;
    this.size(WIDTH, HEIGHT);
    TextureUtil.drawSkin(graphics, 'row', 0, 0, WIDTH, HEIGHT);
    graphics.fillText(`隊伍${num}`, 22, HEIGHT / 2, { font: 'title', size: 26, color: onPaper.text, valign: 'middle' });
    for (let i = 0; i < PLACES; i++) {
      const x = X + i * (CELL + GAP);
      const warrior = warriors[i];
      if (!warrior) {
        TextureUtil.drawSkin(graphics, 'cellEmpty', x, y, CELL, CELL);
        continue;
      }
      const cell = this.addChild(new WarriorView(CELL, 74));
      if (warrior instanceof FightWarrior) cell.tooltipClass = FightWarriorToolTip;
      cell.pos(x, y).dataSource = warrior;
    }
  }
}
