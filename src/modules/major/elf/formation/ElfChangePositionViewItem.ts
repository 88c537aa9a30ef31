import { Dispatcher, Ease, Tween } from '@/engine';
import { ElfPosition } from '@/model/meta/elf/ElfPosition';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ElfRow } from './ElfRow';

const WIDTH = 490;
const MOVE_MS = 240;

/** A position in the order of the rounds. Its button raises "ELF_POSITION" with the position. */
export class ElfChangePositionViewItem extends ElfRow {
  constructor(private position: ElfPosition) {
    super(WIDTH);
    this.factLabel.fontSize = 20;
    this.actBtn.on('click', this, () => Dispatcher.dispatch(this, 'ELF_POSITION', this.position));
    this.setPosition(position);
  }

  setPosition(position: ElfPosition): void {
    this.position.offAllCaller(this);
    this.position = position;
    position.onUpdate(this, this.draw);
    position.onFlagChange(this, this.draw);
    this.draw();
  }

  updateY(y: number): void {
    Tween.to(this, { y }, SpeedUtil.transformTime(MOVE_MS), Ease.sineInOut, null, 0, true);
  }

  private draw(): void {
    const { activate, elfItem } = this.position;
    const dot = this.position.hasFlag(ElfPosition.FLAG_BETTER);
    const button = elfItem ? ({ label: '更換', kind: 'secondary', dot } as const) : { label: '上陣', dot };
    this.show(elfItem, activate ? button : null, activate ? '虛位以待' : this.position.getLockDesc());
  }
}
