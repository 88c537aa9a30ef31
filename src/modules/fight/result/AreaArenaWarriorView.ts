import { PveWarriorView } from '@/component/warrior/PveWarriorView';
import { WarriorView } from '@/component/warrior/WarriorView';
import { drawPicture, Sprite, View } from '@/engine';
import { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { Warrior } from '@/model/meta/warrior/Warrior';

const SIZE = 40;
const FULL_SIZE = 104;
const EMPTY = 'ui/custom/head_inner_bg.png';
const BAR = 'ui/fight/core/hpprogress.png';
const FILL = 'ui/fight/core/hpprogress$bar.png';

/** Somebody of a team, small: grey when his side has lost the wave. */
export class AreaArenaWarriorView extends View {
  private readonly hero = this.addChild(new WarriorView());
  private readonly npc = this.addChild(new PveWarriorView());
  private readonly hpView = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(SIZE, SIZE);
    for (const figure of [this.hero, this.npc]) figure.scale(SIZE / FULL_SIZE);
  }

  /** Null: the place is free. */
  setData(warrior: FightWarrior | null): this {
    const { hero, npc } = this;
    const isNpc = warrior?.type === FightWarrior.TYPE_PVE_ALLY;
    hero.dataSource = isNpc ? null : warrior;
    npc.dataSource = isNpc ? warrior : null;
    hero.visible = !!warrior && !isNpc;
    npc.visible = isNpc;
    const isBeaten = !!warrior?.hasFlag(Warrior.FLAG_BANNED);
    this.gray = isBeaten;
    this.mouseEnabled = !isBeaten;

    const { graphics } = this.hpView;
    graphics.clear();
    if (!warrior) drawPicture(graphics, EMPTY, 0, 0, SIZE, SIZE);
    else if (warrior.hasFlag(Warrior.FLAG_FORMATION_SHOW_HP)) {
      const share = Math.min(1, warrior.hp / Math.max(1, warrior.maxHp));
      drawPicture(graphics, BAR, 0, 32, SIZE, 8);
      drawPicture(graphics, FILL, 1, 33, (SIZE - 2) * share, 6, { grid: '0,24,0,24,1' });
    }
    return this;
  }

  fit(size: number): this {
    return this.scale(size / SIZE);
  }
}
