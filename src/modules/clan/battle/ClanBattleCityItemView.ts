import { Stamp } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Rect, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ClanBattleCity } from '@/model/meta/clan/ClanBattleCity';
import { follow } from '@/model/meta/Updater';
import { cityName } from './cityName';

const CAPITAL = 1;
const PICTURE = { width: 176, height: 184 };
const PLATE = { y: 12, width: 168, height: 52 };
const TOP = -110;
const WRITING = { size: 20, align: 'center', valign: 'middle' } as const;

/** A city on the map, around its own point: how many stars it has lost, and whether it can be attacked. */
export class ClanBattleCityItemView extends Sprite {
  private readonly fallen = this.addChild(new Stamp(true));

  constructor(readonly city: ClanBattleCity) {
    super();
    this.fallen.pos(0, -30);
    this.hitArea = new Rect(-PICTURE.width / 2, TOP, PICTURE.width, PLATE.y + PLATE.height - TOP);
    this.on('click', null, () => Dispatcher.dispatch(this, 'SELECT_CITY', city));
    follow(this, city, this.draw);
    this.draw();
  }

  private draw(): void {
    const { graphics, city } = this;
    const { templateId, star, isOpen } = city;
    const full = city.getFullStar();
    const kind = templateId === CAPITAL ? 'capital' : 'town';
    const { width, height } = PICTURE;
    const url = AssetsUtil.getClanBattleUrl(`city_${city.isMyClan() ? 'own' : 'rival'}_${kind}.png`);
    graphics.clear();
    drawPicture(graphics, url, -width / 2, 26 - height, width, height);
    TextureUtil.drawSkin(graphics, 'veil', -PLATE.width / 2, PLATE.y, PLATE.width, PLATE.height);
    graphics.fillText(cityName(city), 0, 25, { ...WRITING, font: 'title', color: onDark.text });
    TextureUtil.drawSkin(graphics, 'star', -39, 37, 22, 22);
    graphics.fillText(`${star}/${full}`, 17, 49, { ...WRITING, font: 'body', bold: true, color: onDark.number });
    if (!isOpen) TextureUtil.drawSkin(graphics, 'lock', -17, -54, 34, 38);
    this.fallen.show(full > 0 && star >= full ? '攻陷' : '');
  }
}
