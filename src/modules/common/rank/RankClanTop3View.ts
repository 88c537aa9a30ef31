import { gold, onDark } from '@/component/layout/tokens';
import { drawPicture, Sprite } from '@/engine';
import type { ClanRank } from '@/model/meta/clan/ClanRank';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { GameResource } from '@/utils/GameResource';
import { TextureUtil } from '@/utils/TextureUtil';

const WIDTH = 160;
const HEIGHT = 190;
const BADGE = 110;
const LONGEST_NAME = 8;

/** One of the three best clans. */
export class RankClanTop3View extends Sprite {
  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  setData(clan: ClanRank | undefined): void {
    const { graphics } = this;
    graphics.clear();
    if (!clan) return;
    const style = { font: 'title', size: 20, align: 'center', valign: 'middle' } as const;
    drawPicture(graphics, AssetsUtil.getClanBadgeUrl(clan.badgeId), (WIDTH - BADGE) / 2, 0, BADGE, BADGE);
    TextureUtil.drawSkin(graphics, 'plate', -10, 116, WIDTH + 20, 70);
    graphics.fillText(GameResource.getShortStr(clan.name, LONGEST_NAME), WIDTH / 2, 136, {
      ...style,
      color: gold[100],
    });
    graphics.fillText(`第${clan.rank}名 ${clan.level}級`, WIDTH / 2, 164, { ...style, color: onDark.text });
  }
}
