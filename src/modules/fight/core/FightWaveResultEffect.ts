/*
 * Stamps a won or lost picture near the middle of the stage and animates it. `show` creates it and
 * puts it on the top layer; after that its look depends only on the frame number given to
 * `update`.
 */
import { ClientConfig } from '@/conf/ClientConfig';
import { Sprite } from '@/engine';
import { GameApp } from '@/view';
import { drawCentred } from './drawCentred';

const COME = 5;
const GO = 6;

/** A stroke of the brush tells who has won the wave. */
export class FightWaveResultEffect extends Sprite {
  static getUrl(won: boolean): string {
    return won ? 'ui/bg/fight_wave_won.png' : 'ui/bg/fight_wave_lost.png';
  }

  static show(won: boolean, duration: number): FightWaveResultEffect {
    return GameApp.getInstance().topLayer.addChild(new FightWaveResultEffect(won, duration));
  }

  private constructor(
    won: boolean,
    private readonly duration: number,
  ) {
    super();
    drawCentred(this.graphics, FightWaveResultEffect.getUrl(won));
  }

  /** `frame`: from 1. */
  update(frame: number): void {
    this.pos(ClientConfig.width / 2, ClientConfig.height / 2 - 80);
    const come = Math.min(1, frame / COME);
    this.scale(1.6 - 0.6 * come);
    // With a duration of 30, frame 25 still gives 6/6 and frame 30 gives 1/6, so the last picture
    // is faint but not yet gone.
    this.alpha = Math.min(come, (this.duration - frame + 1) / GO, 1);
  }
}
