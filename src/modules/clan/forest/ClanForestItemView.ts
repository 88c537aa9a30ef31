import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import type { ClanForestTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, Sprite, stamp } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { headUrl } from '../GuardView';
import { forestName } from './forestName';

const [WIDTH, HEIGHT] = [206, 116];
const HEAD = 64;
const TEXT = { font: 'body', size: 19, align: 'center', valign: 'middle' } as const;

/** A forest that the clan could open, by the beast that it gives. */
export class ClanForestItemView extends Sprite {
  private template: ClanForestTemplate | null = null;
  private isChosen = false;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.on('mousedown', this, () => stamp(this));
  }

  override get dataSource(): ClanForestTemplate | null {
    return this.template;
  }

  override set dataSource(template: ClanForestTemplate | null) {
    this.template = template;
    this.draw();
  }

  set selected(on: boolean) {
    this.isChosen = on;
    this.draw();
  }

  private draw(): void {
    const { graphics, template } = this;
    const guard = GameConfig.getClanGuardTemplate(template?.guard ?? 0);
    graphics.clear();
    if (!template || !guard) return;
    const isOpen = (GameData.clanData.clan?.level ?? 0) >= template.clanLevel;
    const condition = GameResource.fill('仙盟{0}級', template.clanLevel);
    TextureUtil.drawSkin(graphics, this.isChosen ? 'rowOwn' : 'row', 0, 0, WIDTH, HEIGHT);
    drawPicture(graphics, headUrl(guard), 12, (HEIGHT - HEAD) / 2, HEAD, HEAD, { alpha: isOpen ? 1 : 0.5 });
    const x = 12 + HEAD + (WIDTH - HEAD - 20) / 2;
    graphics.fillText(forestName(template.id), x, 42, { ...TEXT, font: 'title', size: 22, color: onPaper.text });
    graphics.fillText(condition, x, 76, { ...TEXT, color: isOpen ? onPaper.good : onPaper.bad });
  }
}
