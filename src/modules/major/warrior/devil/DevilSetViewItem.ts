import { showRedDot } from '@/component';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { Dispatcher, View } from '@/engine';
import { DevilStone } from '@/model/meta/devil/DevilStone';
import { OPEN_LEVELS, WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { follow } from '@/model/meta/Updater';
import { SOCKET, Socket } from '../Socket';

const TIPS = WarriorDevilStone.FLAG_SLOT_BETTER_STONE | WarriorDevilStone.FLAG_SLOT_UPGRADE;

/** A socket of the ring with its stone. A tap raises "CLICK_DEVIL_STONE" with its position. */
export class DevilSetViewItem extends View {
  private readonly socket = this.addChild(new Socket());
  private slot: WarriorDevilStone | null = null;

  constructor(readonly position: number) {
    super();
    this.name = `slot${position}`;
    this.size(SOCKET, SOCKET);
    this.mouseEnabled = true;
    this.on('click', this, () => Dispatcher.dispatch(this, 'CLICK_DEVIL_STONE', position));
  }

  setData(slot: WarriorDevilStone): void {
    this.slot?.offFlagChange(this, this.draw);
    this.slot = slot;
    follow(this, slot, this.draw);
    slot?.onFlagChange(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { slot } = this;
    showRedDot(this, !!slot && !slot.warrior.noPosAndLevel() && slot.hasFlag(TIPS), SOCKET - 16, 14);
    if (!slot) return;
    const { item } = slot;
    const locked = !slot.isOpen();
    const opening = locked ? `${ConstantTemplate.getValueList(OPEN_LEVELS)[slot.pos - 1]}級解鎖` : '';
    this.socket.draw(item, {
      label: item ? `${item.getInstance(DevilStone)?.strengthenLevel ?? 1}級` : opening,
      selected: slot.hasFlag(WarriorDevilStone.FLAG_SLOT_SELECTED),
      locked,
    });
  }
}
