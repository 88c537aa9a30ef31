import { CostCell } from './CostCell';

/** A cost whose tap leads to its sources even when there is enough of it. */
export class MaterialView extends CostCell {
  protected override get leadsOn(): boolean {
    return true;
  }
}
