import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { Sprite } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { TeamsFightFormationView } from './TeamsFightFormationView';

const SECONDS = 60;
const PLATE = { x: 255, y: 110, width: 210, height: 36 };

/** Before a fight of the arena between the servers. It begins by itself after a minute. */
export class ArenaFightFormationView extends TeamsFightFormationView {
  restFormationTime = SECONDS;
  protected override headroom = 136;
  private readonly timeView = new Sprite();

  constructor(record: FightRecord) {
    super(record, true);
  }

  override createChildren(): void {
    super.createChildren();
    this.addChild(this.timeView.pos(PLATE.x, PLATE.y));
    DateUtil.onTimer(this, this.onTimer);
    this.onTimer();
  }

  private onTimer(): void {
    if (this.restFormationTime <= 0) {
      DateUtil.offTimer(this, this.onTimer);
      this.event('E_AREA_ARENA_FIGHT_START');
      return;
    }
    const { graphics } = this.timeView;
    const { width, height } = PLATE;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'veil', 0, 0, width, height);
    graphics.fillText(GameResource.fill('佈陣剩餘{0}秒', this.restFormationTime), width / 2, height / 2, {
      font: 'title',
      size: 24,
      color: gold[100],
      align: 'center',
      valign: 'middle',
    });
    this.restFormationTime--;
  }
}
