import { ItemView_70_64, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { TipsView } from '@/core/ui';
import { drawPicture, Ease, Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { weightText } from '../fishWords';

const FISHING_EXP = 10200009;
const [WIDTH, HEIGHT] = [430, 104];
const [RISE, RISE_MS, STAY_MS, FADE_MS] = [50, 200, 2000, 320];

/** A catch like many others, told in passing. */
export class FishAwardAlert extends Sprite {
  private static instance: FishAwardAlert | null = null;

  /** One that still shows keeps the next one away. */
  static showAlert(item: Item, isNew = false): void {
    const layer = TipsView.container as Sprite | null;
    if (!layer || (FishAwardAlert.instance && !FishAwardAlert.instance.destroyed)) return;
    const notice = layer.addChild(new FishAwardAlert(item, isNew));
    FishAwardAlert.instance = notice;
    notice.pos(ClientConfig.width / 2, ClientConfig.height / 2 - 220);
    notice.rise();
    const level = GameData.careerData.fisherInfo.getCurrLevelTemp();
    if (level?.getNextTemplate()) TipsView.showItemTip(FISHING_EXP, String(level.fishExp), 0, -200);
  }

  constructor(item: Item, isNew: boolean) {
    super();
    this.mouseEnabled = false;
    const [left, top] = [-WIDTH / 2, -HEIGHT / 2];
    TextureUtil.drawSkin(this.graphics, 'board', left, top, WIDTH, HEIGHT);
    const cell = this.addChild(new ItemView_70_64()).pos(left + 20, top + 17);
    cell.showNum = false;
    cell.dataSource = item;
    if (isNew) drawPicture(cell.addChild(new Sprite()).graphics, 'ui/custom/new.png', -14, -14, 40, 40);
    const template = item.getTemplate();
    const name = `<${template.getHexColor()}>${TextUtil.escape(template.name)}<#n>`;
    this.write(GameResource.fill('恭喜獲得：{0}', name), top + 16);
    this.write(weightText(item), top + 52);
  }

  private write(text: string, y: number): void {
    const line = this.addChild(new Sprite())
      .size(WIDTH - 126, 36)
      .pos(110 - WIDTH / 2, y);
    writeIn(line, text, { size: 24, color: onDark.text, on: 'dark' });
  }

  private rise(): void {
    const [ms, stay, fade] = [RISE_MS, STAY_MS, FADE_MS].map((time) => SpeedUtil.transformTime(time));
    Tween.from(this, { y: this.y + RISE, alpha: 0 }, ms, Ease.sineInOut);
    Tween.to(this, { alpha: 0 }, fade, Ease.linear, () => this.destroy(), stay);
  }
}
