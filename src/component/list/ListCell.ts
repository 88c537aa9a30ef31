import { View } from '@/engine';
import { follow, Updater } from '@/model/meta/Updater';

/** A cell of a list with a look of its own: draws its record when it gets one, and again whenever that changes. */
export abstract class ListCell<T> extends View {
  override get dataSource(): T | null {
    return super.dataSource;
  }

  override set dataSource(record: T | null) {
    super.dataSource = record ?? null;
    follow(this, record instanceof Updater ? record : null, this.redraw);
    this.redraw();
  }

  /** Also for changes that the record doesn't announce. */
  redraw(): void {
    const record = this.dataSource;
    if (record !== null) this.draw(record);
  }

  protected abstract draw(record: T): void;
}
