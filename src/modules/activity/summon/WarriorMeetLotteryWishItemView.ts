import { ListCell, WarriorView, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher, Sprite } from '@/engine';
import { MEET_POOL, type WarriorLottery } from '@/model/meta/summon/WarriorLottery';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { poolOf } from '@/model/service/common/summon/WarriorLotteryService';

const WIDTH = 151;
const CELL = 108;
const HEAD = { x: (WIDTH - CELL) / 2, y: 10 };

class WishHead extends WarriorView {
  /** The tap is for the cell around it. */
  override onClick(): void {}
}

/** A form that can be wished for; grey while the player lacks it. A tap raises "WISH_SELECT" with its id. */
export class WarriorMeetLotteryWishItemView extends ListCell<WarriorFormState> {
  /** Only who is there can be wished for. */
  protected readonly asksForOwned: boolean = true;
  private readonly head = this.addChild(new WishHead(CELL, 100, false)).pos(HEAD.x, HEAD.y);
  private readonly mark = this.addChild(new Sprite());
  private readonly nameBox = this.addChild(new Sprite()).size(WIDTH, 30).pos(0, 126);
  private readonly stateBox = this.addChild(new Sprite()).size(WIDTH, 24).pos(0, 154);

  constructor() {
    super();
    this.size(WIDTH, 184);
    this.on('click', this, () => Dispatcher.dispatch(this, 'WISH_SELECT', this.dataSource?.templateId));
    this.pool.onUpdate(this, this.redraw);
  }

  /** Whose wish it is. */
  protected get pool(): WarriorLottery {
    return poolOf(MEET_POOL);
  }

  protected draw(form: WarriorFormState): void {
    const { head, mark } = this;
    const isWish = form.templateId === this.pool.meetWarriorFormId;
    const isOwned = form.warrior.recruited && form.actived;
    this.name = `wish${form.templateId}`;
    head.dataSource = form;
    head.gray = this.asksForOwned && !isOwned;
    mark.graphics.clear();
    if (isWish) TextureUtil.drawSkin(mark.graphics, 'cellPicked', HEAD.x, HEAD.y, CELL, CELL);
    writeIn(this.nameBox, form.template.name, { font: 'title', size: 22, align: 'center' });
    const state = isWish ? '<#r>心願夥伴<#n>' : isOwned ? '<#g>已擁有<#n>' : '未擁有';
    writeIn(this.stateBox, state, { size: 18, color: onPaper.soft, align: 'center' });
  }
}
