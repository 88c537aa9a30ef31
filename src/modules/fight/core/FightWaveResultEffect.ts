import { ClientConfig } from '@/conf/ClientConfig';
import { Sprite } from '@/engine';
import { GameApp } from '@/view';
import { drawCentred } from './drawCentred';

const WON = 1;
const COME = 5;
const GO = 6;

/** A stroke of the brush tells who has won the wave. */
export class FightWaveResultEffect extends Sprite {
  static instance: FightWaveResultEffect | null = null;

  static getUrl(won: boolean): string {
    return won ? 'ui/bg/fight_wave_won.png' : 'ui/bg/fight_wave_lost.png';
  }

  static show(result: number, regTime: number, duration: number): void {
    FightWaveResultEffect.instance?.destroy();
    const banner = new FightWaveResultEffect(result, regTime, duration);
    FightWaveResultEffect.instance = banner;
    GameApp.getInstance().topLayer.addChild(banner);
    banner.update(regTime);
  }

  private constructor(
    result: number,
    private readonly regTime: number,
    private readonly duration: number,
  ) {
    super();
    drawCentred(this.graphics, FightWaveResultEffect.getUrl(result === WON));
    this.pos(ClientConfig.width / 2, ClientConfig.height / 2 - 80);
  }

  update(frame: number): void {
    const passed = frame - this.regTime;
    if (passed >= this.duration - 1) {
      this.destroy();
      return;
    }
    const come = Math.min(1, (passed + 1) / COME);
    this.scale(1.6 - 0.6 * come);
    this.alpha = Math.min(come, (this.duration - passed) / GO, 1);
  }

  override destroy(): void {
    if (FightWaveResultEffect.instance === this) FightWaveResultEffect.instance = null;
    super.destroy();
  }
}
