import { Updater } from '@/model/meta/Updater';
import type { DevilMirageFloor } from './DevilMirageFloor';

const COVERED = -1;

/** A cell of a mirage. Raises "E_RESULT" when the player has opened it. */
export class DevilMirageItem extends Updater {
  /** 1: it leads up. 0: it leads back to the first floor. */
  stair = COVERED;
  /** The item that was found in it; 0: nothing. */
  templateId = 0;

  constructor(
    readonly position: number,
    readonly floor: DevilMirageFloor,
  ) {
    super();
  }

  get isOpen(): boolean {
    return this.stair !== COVERED;
  }

  reveal({ stair = 0, templateId = 0 }: { stair?: number; templateId?: number }): void {
    this.stair = stair;
    this.templateId = templateId;
  }

  showResult(stair: number, templateId: number): void {
    this.reveal({ stair, templateId });
    this.event('E_RESULT');
  }

  cover(): void {
    this.reveal({ stair: COVERED, templateId: 0 });
  }
}
