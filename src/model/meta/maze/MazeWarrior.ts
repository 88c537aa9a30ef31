import { type Fields, Updater } from '@/model/meta/Updater';

/** A hero as he stands in the run: his wounds stay from fight to fight. */
export class MazeWarrior extends Updater {
  templateId = 0;
  onFormation = false;
  /** The protagonist. */
  major = false;
  fc = 0;
  hp = 0;
  totalHp = 0;

  /** The dead come without life. */
  override setData(record: Fields<MazeWarrior>): void {
    super.setData({ hp: 0, ...record });
  }

  get alive(): boolean {
    return this.hp > 0;
  }

  get hpPercent(): number {
    return this.totalHp ? this.hp / this.totalHp : 0;
  }
}
