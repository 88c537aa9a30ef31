import { ClientConfig } from '@/conf/ClientConfig';
import { drawPicture, Sprite } from '@/engine';
import { type FightFormation, SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { GameData } from '@/model/meta/GameData';
import { FightElfView } from './FightElfView';

const GROUND = { url: 'ui/fight/formation/position_bg.png', width: 340, height: 72 };
const SLOT = 60;
const STEP = SLOT + 2;
const ROW_WIDTH = 312;
/** The number of the last place hangs over. */
const MARGIN = 14;

/** The spirits of one side, on a band that comes from that side's edge of the stage. */
export class FightElfRow extends Sprite {
  private readonly ground = this.addChild(new Sprite());
  private readonly slots: FightElfView[] = [];

  constructor() {
    super();
    drawPicture(this.ground.graphics, GROUND.url, 0, 0, GROUND.width, GROUND.height);
  }

  /** A side without spirits has no row. Unless `shown`, they lie face down. */
  setData(formation: FightFormation | null, shown = true): void {
    this.visible = !!formation?.showElf();
    if (!formation || !this.visible) return;
    const isRight = formation.side === SIDE_ATTACKER;
    this.ground.pos(isRight ? ClientConfig.width : 0, 0).scale(isRight ? -1 : 1, 1);
    const left = isRight ? ClientConfig.width - ROW_WIDTH - MARGIN : MARGIN;
    GameData.elfData.createElfPositionList(formation.elfList, shown).forEach((position, i) => {
      this.slots[i] ??= this.addChild(new FightElfView());
      this.slots[i].pos(left + i * STEP, (GROUND.height - SLOT) / 2).dataSource = position;
    });
  }
}
