import type { PermitGoalTemplate, PermitTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { MONEY_SHOP } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** How the player stands with a goal, as the server tells it. */
export interface PermitGoalRecord {
  templateId: number;
  complete: boolean;
  freeReceived: boolean;
  payReceived: boolean;
}

/** A goal of a permit: it has awards for everybody, and more for buyers. */
export class PermitGoal extends Updater {
  complete = false;
  freeReceived = false;
  payReceived = false;

  readonly #permit: Permit;
  readonly #templateId: number;

  constructor(permit: Permit, templateId: number) {
    super();
    this.#permit = permit;
    this.#templateId = templateId;
  }

  get permit(): Permit {
    return this.#permit;
  }

  /** From 1. */
  get step(): number {
    return this.#permit.permitGoalList.indexOf(this) + 1;
  }

  get next(): PermitGoal | null {
    return this.#permit.permitGoalList[this.step] ?? null;
  }

  getTemplate(): PermitGoalTemplate {
    return GameConfig.getPermitGoalTemplate(this.#templateId)!;
  }

  /** The player can still get something here without buying anything. */
  isLeft(): boolean {
    return !this.freeReceived || (this.#permit.isBuy() && !this.payReceived);
  }

  isDue(): boolean {
    return this.complete && this.isLeft();
  }

  override dropData(): void {
    this.complete = this.freeReceived = this.payReceived = false;
  }
}

/** A stage of a permit: goals that bring awards, and more once it is bought. */
export class Permit extends Updater {
  /** Goals with something to take. */
  tipNum = 0;

  readonly #templateId: number;
  readonly #goals: Record<number, PermitGoal>;

  constructor(templateId: number) {
    super();
    this.#templateId = templateId;
    const templates = GameConfig.getGroup('permitGoal', 'permitId', templateId);
    this.#goals = Object.fromEntries(templates.map(({ id }) => [id, new PermitGoal(this, id)]));
  }

  get permitGoalMap(): Readonly<Record<number, PermitGoal>> {
    return this.#goals;
  }

  get permitGoalList(): PermitGoal[] {
    return Object.values(this.#goals);
  }

  getTemplate(): PermitTemplate {
    return GameConfig.getPermitTemplate(this.#templateId)!;
  }

  isBuy(): boolean {
    return !!GameData.shopData.getShop(MONEY_SHOP)?.itemMap[this.getTemplate().price]?.bought;
  }

  /** The stage before it. */
  getLastPermit(): Permit | null {
    const { type, subType } = this.getTemplate();
    const stages = GameData.permitData.getPermitsOfType(type);
    return stages.find((permit) => permit.getTemplate().subType === subType - 1) ?? null;
  }

  checkTipNum(): void {
    this.tipNum = this.permitGoalList.filter((goal) => goal.isDue()).length;
  }

  /** The list may hold goals of other stages. */
  override setData({ permitGoalVOList = [] }: { permitGoalVOList: readonly PermitGoalRecord[] }): void {
    for (const record of permitGoalVOList) {
      const goal = this.#goals[record.templateId];
      goal?.change(record);
    }
    this.checkTipNum();
    this.update();
  }

  override dropData(): void {
    this.tipNum = 0;
    for (const goal of this.permitGoalList) goal.dropData();
  }
}
