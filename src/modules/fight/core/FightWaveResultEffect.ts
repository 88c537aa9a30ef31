import { gold, onDark, seal } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Sprite } from '@/engine';
import { GameApp } from '@/view';

const WON = 1;
const COME = 5;
const GO = 6;

/** A seal tells who has won the wave. */
export class FightWaveResultEffect extends Sprite {
  static instance: FightWaveResultEffect | null = null;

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
    const isWon = result === WON;
    const color = isWon ? gold[100] : onDark.soft;
    const style = { font: 'title', color, stroke: seal[700], align: 'center', valign: 'middle' } as const;
    this.graphics.fillText(isWon ? '此局得勝' : '此局落敗', 0, 0, { ...style, size: 72 });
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
