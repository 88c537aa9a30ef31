import { showRedDot, TooltipSprite } from '@/component';
import { Dispatcher, Image } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { QUESTS } from '@/model/service/activity/summon/WarriorUpService';

const [WIDTH, HEIGHT] = [310, 152];

/** Leads to one of the event's screens: raises "SELECT_BUTTON" with its kind. */
export class WarriorUpButtonView extends TooltipSprite {
  constructor(
    private readonly templateId: number,
    private readonly entry: { type: number; x: number; y: number },
  ) {
    super();
    const { type, x, y } = entry;
    this.name = `entry${type}`;
    this.size(WIDTH, HEIGHT).pos(x, y);
    this.addChild(new Image(AssetsUtil.getWarriorUpTypeUrl(templateId, `activity_button_${type}.png`)));
    GameData.upData.typeDic[templateId].onUpdate(this, this.draw);
    this.draw();
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'SELECT_BUTTON', this.entry.type);
  }

  private draw(): void {
    const { typeTipDic, passRed } = GameData.upData.typeDic[this.templateId];
    const { type } = this.entry;
    showRedDot(this, typeTipDic[type] > 0 || (type === QUESTS && passRed > 0), WIDTH - 16, 16);
  }
}
