import { Updater } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { EquipChain } from './EquipChain';

/** One of the skills that a level of the equipment offers. */
export class EquipChainSkill extends Updater {
  readonly #chain: EquipChain;

  constructor(
    chain: EquipChain,
    readonly skillId: number,
    /** Its place in the offer, from 1 on. */
    readonly pos: number,
  ) {
    super();
    this.#chain = chain;
  }

  get isLock(): boolean {
    return this.#chain.isLock;
  }

  get chainId(): number {
    return this.#chain.templateId;
  }

  get warrior(): Warrior {
    return this.#chain.warrior;
  }

  get selected(): boolean {
    return this.#chain.selectSkillId === this.skillId;
  }

  getChain(): EquipChain {
    return this.#chain;
  }
}
