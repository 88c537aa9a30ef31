/** The game's rate: fights and scenes can run faster. An animation asks for its duration once, when it starts. */
export class SpeedUtil {
  static readonly SPEED_NORMAL = 1;
  /** Whether walking roles follow the rate. */
  static roleSpeedEnable = true;

  private static rate = SpeedUtil.SPEED_NORMAL;

  static transformTime(ms: number): number {
    return ms / SpeedUtil.rate;
  }

  static setSpeedRate(rate: number): void {
    SpeedUtil.rate = rate > 0 ? rate : SpeedUtil.SPEED_NORMAL;
  }

  static getSpeedRate(): number {
    return SpeedUtil.rate;
  }
}
