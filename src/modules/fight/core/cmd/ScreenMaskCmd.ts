import { ClientConfig } from '@/conf/ClientConfig';
import { AbstractCmd } from './AbstractCmd';

const DARK = 0.75;
/** Over a scene that still has to be recognised. */
const DARK_OVER_MAP = 0.6;
const BEYOND = 50;

/** The field darkens around a team skill, or grows light again. */
export class ScreenMaskCmd extends AbstractCmd {
  mask = false;
  /** Who stays bright. */
  warriorList: number[] = [];

  override run(currentTime: number): void {
    const { view, mask, warriorList } = this;
    const most = view.record.mapLayer ? DARK_OVER_MAP : DARK;
    const passed = Math.min(1, this.frameOf(currentTime) / this.duration);
    const share = Math.sin((Math.PI / 2) * passed);
    const darkness = most * (mask ? share : 1 - share);
    const { masklayer } = view;
    const { graphics } = masklayer;
    graphics.clear();
    masklayer.visible = mask || !this.isLastFrame(currentTime);
    masklayer.alpha = darkness;
    if (masklayer.visible) {
      const [width, height] = [ClientConfig.width + 2 * BEYOND, ClientConfig.height + 2 * BEYOND];
      graphics.drawRect(-BEYOND, -BEYOND, width, height, '#000000');
    }
    for (const fighter of Object.values(view.warriorMap)) {
      // Who has stayed bright doesn't have to come out of the dark.
      if (!mask) fighter.alpha = Math.max(fighter.alpha, 1 - darkness);
      else if (!warriorList.includes(fighter.warrior!.id)) fighter.alpha = 1 - darkness;
    }
  }

  override recover(): void {
    super.recover();
    this.warriorList = [];
  }
}
