import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink } from '@/component/layout/tokens';
import { Sprite } from '@/engine';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { GameData } from '@/model/meta/GameData';
import type { TournamentData } from '@/model/meta/tournament/TournamentData';
import { FightView } from '../FightView';

/** Above the skills, where it covers nobody: on the lowest stage the farthest fighters stand right below the bars. */
const PLATE = { aboveFoot: 250, width: 300, height: 48 };

const AREA_BATTLE = 16;
const TOURNAMENTS: Record<number, (() => TournamentData) | undefined> = {
  [AREA_BATTLE]: () => GameData.battleData,
  27: () => GameData.dragonData,
  43: () => GameData.apexData,
};

/** A game in the finals of a tournament: both sides with their power, and which game of which round it is. */
export class FinalsFightView extends FightView {
  private readonly gameView = this.infoLayer.addChild(new Sprite());

  override layout(): void {
    super.layout();
    const { graphics } = this.gameView;
    const { gameTitle } = this.record;
    graphics.clear();
    if (!gameTitle) return;
    const y = this.height - PLATE.aboveFoot;
    TextureUtil.drawSkin(graphics, 'plate', (this.width - PLATE.width) / 2, y, PLATE.width, PLATE.height);
    graphics.fillText(gameTitle, this.width / 2, y + PLATE.height / 2, {
      font: 'title',
      size: 26,
      color: gold[100],
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    });
  }

  /** Whoever only looks on has no skills here. A finalist sees how his are used: the server has fought it. */
  override checkMajorSelectView(layout = false): void {
    if (this.ownSide === SIDE_ATTACKER) super.checkMajorSelectView(layout);
  }

  override checkMorale(): void {
    this.moralePanel.visible = this.ownSide === SIDE_ATTACKER;
    if (this.moralePanel.visible) super.checkMorale();
  }

  /** In the area battle whatever its kind says. */
  override checkSpeedUpEnable(): boolean {
    return this.record.type === AREA_BATTLE || super.checkSpeedUpEnable();
  }

  /** Whoever only looks on may leave at any time. A finalist can skip his own game. */
  override checkGiveUpEnable(): boolean {
    return !this.ownSide;
  }

  /** On which the player or his team fights; 0 when he looks on. */
  private get ownSide(): number {
    return this.record.getSide(TOURNAMENTS[this.record.type]?.().ownId);
  }

  protected override get marksFirst(): boolean {
    return true;
  }

  protected override get showsPower(): boolean {
    return true;
  }
}
