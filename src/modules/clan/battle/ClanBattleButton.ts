import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { Dispatcher, drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameResource } from '@/utils/GameResource';
import { drawStars } from './drawStars';

const WEAKNESS = 6404;
const [WIDTH, HEIGHT] = [288, 190];
const CENTERED = { align: 'center', valign: 'middle' } as const;

export interface BattleType {
  assist: boolean;
  /** Stars of the point, and how many of them it can win. */
  fullStar: number;
  star: number;
}

/** One of the two ways to attack. */
export class ClanBattleButton extends Sprite {
  static readonly SELECT_BATTLE_TYPE = 'SELECT_BATTLE_TYPE';

  private readonly frame = this.addChild(new Sprite());
  private type: BattleType = { assist: false, fullStar: 0, star: 0 };

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.on('click', null, () => Dispatcher.dispatch(this, ClanBattleButton.SELECT_BATTLE_TYPE, this.type.assist));
  }

  override get dataSource(): BattleType {
    return this.type;
  }

  override set dataSource(type: BattleType) {
    this.type = type;
    this.draw();
  }

  select(assist: boolean): void {
    const { graphics } = this.frame;
    graphics.clear();
    if (assist === this.type.assist) TextureUtil.drawSkin(graphics, 'wareLight', 0, 0, WIDTH, HEIGHT);
  }

  private draw(): void {
    const { graphics, type } = this;
    const { assist, fullStar, star } = type;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'row', 0, 0, WIDTH, HEIGHT);
    drawPicture(graphics, AssetsUtil.getClanBattleUrl(`type_${assist ? 'assist' : 'attack'}.png`), 12, 12, 84, 84);
    const name = assist ? '協助進攻' : '全力進攻';
    graphics.fillText(name, 188, 54, { ...CENTERED, font: 'title', size: 30, color: onPaper.text });
    if (assist) {
      const weakness = Math.round(ConstantTemplate.getNumberValue(WEAKNESS) * 100);
      graphics.fillText(GameResource.fill('防守方全屬性-{0}%', weakness), WIDTH / 2, 116, {
        ...CENTERED,
        font: 'body',
        size: 20,
        bold: true,
        color: onPaper.bad,
      });
    } else {
      graphics.fillText('擊敗守軍全員', WIDTH / 2, 116, { ...CENTERED, font: 'body', size: 20, color: onPaper.soft });
    }
    TextureUtil.drawSkin(graphics, 'band', 14, 140, WIDTH - 28, 38);
    graphics.fillText('難度：', 34, 159, { font: 'body', size: 20, color: onPaper.soft, valign: 'middle' });
    drawStars(graphics, 186, 159, star, fullStar, 26);
  }
}
