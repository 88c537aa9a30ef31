import { onDark } from '@/component/layout/tokens';
import { WarriorView } from '@/component/warrior/WarriorView';
import { type IListRenderer, Sprite, View } from '@/engine';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameResource } from '@/utils/GameResource';

const WIDTH = 100;
const HEAD = 88;
const HEIGHT = 120;

/** A hero after the fight, and the experience that it has brought him. */
export class FightResultViewWarriorItem extends View implements IListRenderer {
  private readonly head = this.addChild(new WarriorView(HEAD, HEAD - 8));
  private readonly gain = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.head.showStar = false;
    this.head.pos((WIDTH - HEAD) / 2, 0);
  }

  override get dataSource(): FightWarrior | null {
    return super.dataSource;
  }

  override set dataSource(warrior: FightWarrior | null) {
    super.dataSource = warrior;
    this.head.dataSource = warrior;
    const { graphics } = this.gain;
    graphics.clear();
    if (!warrior) return;
    graphics.fillText(`+${GameResource.getLongNumber(warrior.awardExp)}`, WIDTH / 2, HEAD + 20, {
      font: 'body',
      size: 20,
      bold: true,
      color: warrior.awardExp ? onDark.good : onDark.soft,
      align: 'center',
      valign: 'middle',
    });
  }
}
