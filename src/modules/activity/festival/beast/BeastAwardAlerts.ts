import { ItemView_70_64, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { TipsView } from '@/core/ui';
import { Ease, Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';

const [WIDTH, HEIGHT] = [380, 96];
/** So many make room for a new one; those before them are gone. */
const MOST = 3;
const [RISE, STEP] = [50, 100];
const [RISE_MS, STAY_MS, FADE_MS] = [200, 2000, 320];
const ABOVE_MIDDLE = 150;

class BeastAwardAlert extends Sprite {
  private readonly initY = ClientConfig.height / 2 - ABOVE_MIDDLE;

  constructor(text: string, award: AwardItem) {
    super();
    this.mouseEnabled = false;
    const [left, top] = [-WIDTH / 2, -HEIGHT / 2];
    TextureUtil.drawSkin(this.graphics, 'board', left, top, WIDTH, HEIGHT);
    const cell = this.addChild(new ItemView_70_64()).pos(left + 16, top + 13);
    cell.dataSource = award;
    const template = award.getTemplate();
    const name = `<${template?.getHexColor()}>${TextUtil.escape(template?.name ?? '')} x${award.num}<#n>`;
    for (const [i, line] of [text, name].entries()) {
      const box = this.addChild(new Sprite()).size(WIDTH - 116, 34);
      writeIn(box.pos(left + 102, top + 14 + i * 34), line, { size: i ? 20 : 22, color: onDark.text, on: 'dark' });
    }
    this.pos(ClientConfig.width / 2, this.initY);
    this.rise(RISE, Ease.sineInOut);
    Tween.to(this, { alpha: 0 }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut, () => this.destroy(), STAY_MS);
  }

  rise(height: number, ease = Ease.sineOut): void {
    Tween.to(this, { y: this.initY - height }, SpeedUtil.transformTime(RISE_MS), ease);
  }
}

/** What beaten beasts have paid, one notice for each award. They outlive the page. */
export class BeastAwardAlerts {
  /** The newest first. */
  private alerts: BeastAwardAlert[] = [];

  constructor(private readonly text: string) {}

  showAlert(award: AwardItem): void {
    const layer = TipsView.container as Sprite | null;
    if (!layer) return;
    const before = this.alerts.filter((alert) => !alert.destroyed);
    for (const alert of before.splice(MOST)) alert.destroy();
    for (const [i, alert] of before.entries()) alert.rise(RISE + STEP * (i + 1));
    this.alerts = [layer.addChild(new BeastAwardAlert(this.text, award)), ...before];
  }
}
