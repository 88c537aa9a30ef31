import { Updater } from '@/model/meta/Updater';

/** Something that may go into the pot, and how many of it do. */
export class Choice<Thing> extends Updater {
  num = 0;

  constructor(readonly thing: Thing) {
    super();
  }

  setNum(num: number): void {
    this.num = num;
    this.update();
  }
}
