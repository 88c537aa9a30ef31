import { BubbleView, CommonHeadView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { Facade } from '@/core/mvc';
import { Dispatcher, Rect, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { planOf } from './planOf';

const WIDTH = 232;
const SIZE = 18;
const LONGEST = 18;
const [FRAME, HEAD] = [84, 64];
const HEIGHT = 92;
const NO_FRAME = -1;

/** The beginning of the leader's plan, as he says it. A tap raises "OPEN_BATTLE_HORN". */
export class ClanBattleHornBubble extends Sprite {
  private readonly bubble = this.addChild(new BubbleView(WIDTH - 70, SIZE));
  private readonly head = this.addChild(new CommonHeadView(FRAME, HEAD));
  private readonly level = this.addChild(new Sprite());

  constructor() {
    super();
    const x = WIDTH + 18;
    this.bubble.pos(x, HEIGHT / 2);
    this.head.pos(x, (HEIGHT - FRAME) / 2 - 6);
    this.level.pos(x + FRAME / 2, HEIGHT - 18);
    this.hitArea = new Rect(0, 0, x + FRAME, HEIGHT);
    this.on('click', null, () => Dispatcher.dispatch(this, 'OPEN_BATTLE_HORN'));
    Facade.addNotify('CLAN_BATTLE_UPDATE_HORN', this, this.refresh);
    follow(this, GameData.clanData.clanBattleInfo, this.refresh);
    this.refresh();
  }

  refresh(): void {
    const info = GameData.clanData.clanBattleInfo;
    if (!info) return;
    const { chiefName, chiefAvatar, chiefLevel } = info.myClan;
    const name = chiefName.slice(chiefName.indexOf('.') + 1);
    const plan = GameResource.getShortStr(planOf(info), LONGEST);
    const pattern = '<#f16000>[盟主]<#n><#5a3b2c>[{0}]<#n>{1}';
    this.bubble.draw(GameResource.fill(pattern, TextUtil.escape(name), TextUtil.escape(plan)), 'left');
    this.head.setData(0, chiefAvatar, NO_FRAME);
    const { graphics } = this.level;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'levelTag', -22, -12, 44, 24);
    graphics.fillText(String(chiefLevel), 0, 0, {
      font: 'body',
      size: 18,
      bold: true,
      color: onDark.text,
      align: 'center',
      valign: 'middle',
    });
  }
}
