import { RoleView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Rect, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ClanBattlePoint } from '@/model/meta/clan/ClanBattlePoint';
import { RoleData } from '@/model/meta/look/RoleData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { drawStars } from './drawStars';

const PLATFORM = { width: 190, height: 84 };
const WARD = { width: 180, height: 230 };
const PLATE = { width: 188, height: 92 };
const MAIN_SCALE = 1.15;
const CENTERED = { align: 'center', valign: 'middle' } as const;

/** Who defends a point, and what he has lost. Its own point is where he stands. */
export class ClanBattlePointItemView extends Sprite {
  static readonly SELECT_POINT = 'SELECT_POINT';

  private readonly figure = this.addChild(new RoleView());
  private readonly front = this.addChild(new Sprite());

  constructor(readonly point: ClanBattlePoint) {
    super();
    this.figure.showName = false;
    this.figure.mouseEnabled = false;
    if (point.isMainPoint()) this.scale(MAIN_SCALE);
    this.hitArea = new Rect(-PLATFORM.width / 2, -WARD.height, PLATFORM.width, WARD.height + PLATE.height);
    this.on('click', null, () => Dispatcher.dispatch(this, ClanBattlePointItemView.SELECT_POINT, point));
    // What shields it may fall.
    for (const one of point.city.pointList) one.onUpdate(this, this.draw);
    follow(this, point.city, this.draw);
    this.draw();
  }

  private draw(): void {
    const { graphics, point, figure } = this;
    const { id, defendName, defendFc, defendAssets, star } = point;
    const front = this.front.graphics;
    graphics.clear();
    front.clear();
    const platform = AssetsUtil.getClanBattleUrl(`platform_${point.isMyClan() ? 'own' : 'rival'}.png`);
    drawPicture(graphics, platform, -PLATFORM.width / 2, -36, PLATFORM.width, PLATFORM.height);
    figure.visible = id > 0 && defendAssets > 0;
    if (figure.visible && figure.roleData?.bodyAssets !== defendAssets) {
      figure.setData(Object.assign(new RoleData(), { id, bodyAssets: defendAssets }), true);
    }
    if (id && !point.unLock()) {
      const { width, height } = WARD;
      drawPicture(front, AssetsUtil.getClanBattleUrl('ward.png'), -width / 2, 24 - height, width, height);
      TextureUtil.drawSkin(front, 'lock', -15, -40);
    }
    TextureUtil.drawSkin(front, 'veil', -PLATE.width / 2, 40, PLATE.width, id ? PLATE.height : 40);
    if (!id) {
      front.fillText('無人駐守', 0, 60, { ...CENTERED, font: 'title', size: 20, color: onDark.soft });
      return;
    }
    front.fillText(GameResource.getShortStr(defendName), 0, 56, {
      ...CENTERED,
      font: 'title',
      size: 20,
      color: onDark.text,
    });
    const power = GameResource.fill('戰力 {0}', GameResource.getLongNumber(defendFc));
    front.fillText(power, 0, 82, { ...CENTERED, font: 'body', size: 18, color: onDark.number });
    drawStars(front, 0, 110, star, point.getTemplate()?.starNum ?? 0, 24);
  }
}
