import { RecordRow } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import type { ClanBattleMemberInfo } from '@/model/meta/clan/ClanBattleInfo';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { drawStars } from '../drawStars';
import { ClanBattleHeadView } from './ClanBattleHeadView';

const [WIDTH, HEIGHT] = [624, 112];
const STARS = 3;
const COUNT = { font: 'body', size: 22, bold: true, color: onPaper.number, align: 'center', valign: 'middle' } as const;

/** A member and his victories. */
export class ClanBattleMemberRecordItemView extends RecordRow<ClanBattleMemberInfo, ClanBattleMemberInfo> {
  private readonly head = this.addChild(new ClanBattleHeadView()).pos(22, (HEIGHT - 74) / 2);

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  protected describe(member: ClanBattleMemberInfo): ClanBattleMemberInfo {
    return member;
  }

  protected draw(member: ClanBattleMemberInfo): void {
    const { graphics, width, head } = this;
    const { memberId, memberAvatar: avatar, memberLevel: level, memberName: name, memberFc: fc } = member;
    const { id, clanId } = GameData.profile;
    graphics.clear();
    TextureUtil.drawSkin(graphics, memberId === id ? 'rowOwn' : 'row', 0, 0, width, HEIGHT);
    head.setData({ avatar, clanId, level, name, fc, nameColor: onPaper.text, fcColor: onPaper.soft });
    graphics.drawRect(330, 18, 1, HEIGHT - 36, onPaper.soft);
    const column = (x: number, lit: number, text: string) => {
      drawStars(graphics, x, 38, lit, STARS, 24);
      graphics.fillText(text, x, 78, COUNT);
    };
    column(408, STARS, GameResource.fill('{0}全勝', member.winCount));
    column(540, STARS - 1, GameResource.fill('{0}小勝', member.assistCount));
  }
}
