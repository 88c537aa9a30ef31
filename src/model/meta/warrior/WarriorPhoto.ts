import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import type { WarriorPhotoTemplate } from '@/conf/warrior/WarriorPhotoTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { type Attributes, addUp } from '@/model/meta/item/ItemInstance';
import type { Warrior } from './Warrior';
import type { WarriorFormState } from './WarriorFormState';

/** What the server tells of an entry. */
export interface PhotoRecord {
  formId: number;
  recruited?: boolean;
  order: number;
}

/** The entry of one form in the handbook. */
export class WarriorPhoto extends Flagable {
  /** It can be unlocked or advanced. */
  static readonly FLAG_READY = 1;

  recruited = false;
  /** Steps that it has advanced; the form's stars are the limit. */
  order = 0;

  readonly #form: WarriorFormState;

  constructor(form: WarriorFormState) {
    super();
    this.#form = form;
  }

  get formId(): number {
    return this.#form.templateId;
  }

  getForm(): WarriorFormState {
    return this.#form;
  }

  getFormTemplate(): WarriorFormTemplate {
    return this.#form.template;
  }

  getWarrior(): Warrior {
    return this.#form.warrior;
  }

  getCard(): number {
    return this.#form.getCard();
  }

  getTopOrder(): number {
    return Math.max(0, ...this.getSteps().map(({ order }) => order));
  }

  isFull(): boolean {
    return this.recruited && !GameConfig.getWarriorPhotoTemplate(this.formId, this.order + 1);
  }

  /** What its steps up to that one add together. */
  getGains(order: number): Attributes {
    const steps = this.getSteps().filter((step) => step.order <= order);
    return addUp(steps.map((step) => PropertyConstants.pick(step, PropertyConstants.DEFAULT_PROP_LIST)));
  }

  /** What the next step brings, as texts. */
  getPropValueList(): string[] {
    const next = GameConfig.getWarriorPhotoTemplate(this.formId, this.order + 1);
    const gains = PropertyConstants.pick(next ?? {}, PropertyConstants.DEFAULT_PROP_LIST);
    return PropertyConstants.getValueDescList(gains, Object.keys(gains));
  }

  /** An entry of which the server tells is unlocked, unless it says otherwise. */
  override setData(record: PhotoRecord): void {
    this.recruited = true;
    super.setData(record);
  }

  override dropData(): void {
    this.recruited = false;
    this.order = this.flags = 0;
  }

  private getSteps(): WarriorPhotoTemplate[] {
    return GameConfig.getGroup('warriorPhoto', 'formId', this.formId);
  }
}
