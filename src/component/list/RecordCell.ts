import { Dispatcher, List, parseSides, View } from '@/engine';
import { Flagable } from '@/model/meta/Flagable';
import { Updater } from '@/model/meta/Updater';

export type Events<Action extends string> = Partial<Record<Action, string>>;

/**
 * The base of rows and cards: shows one record of the game, and again whenever that changes. The work is shared by two
 * classes. A piece knows the look: it `draw`s plain data and `raise`s its actions. A feature's subclass knows the record: it
 * `describe`s it as that data, and names the `events`.
 */
export abstract class RecordCell<Source, Data, Action extends string = never> extends View {
  /** The event that each action raises. One without a name raises nothing. */
  protected readonly events: Events<Action> = {};
  private followed: Updater[] = [];
  private described: Data | null = null;

  override get dataSource(): Source | null {
    return super.dataSource;
  }

  override set dataSource(record: Source | null) {
    if (record !== this.dataSource) this.reset();
    super.dataSource = record ?? null;
    this.redraw();
  }

  /** What the cell shows now. */
  get data(): Data | null {
    return this.described;
  }

  /** Describes and draws the record anew, for changes that nothing announces. */
  redraw(): void {
    const record = this.dataSource;
    if (record === null) {
      this.described = null;
      this.follow([]);
      return;
    }
    const data = this.describe(record);
    this.described = data;
    this.follow([record, ...this.alsoFollows(record), ...this.drawsFrom(data)]);
    this.draw(data);
  }

  protected abstract describe(record: Source): Data;

  /** Sets everything that can differ between two records, and makes no new children. */
  protected abstract draw(data: Data): void;

  /** What else has a say in the description, such as the activity that counts the progress. */
  protected alsoFollows(_record: Source): readonly Updater[] {
    return [];
  }

  /** What the piece itself looks at while it draws, such as the bag for the colour of a price. */
  protected drawsFrom(_data: Data): readonly Updater[] {
    return [];
  }

  /** Runs before the cell gets another record: drops what the player did to the last one, such as scrolling. */
  protected reset(): void {}

  /** What the events carry. */
  protected payloadOf(record: Source): unknown {
    return record;
  }

  protected raise(action: Action, ...more: unknown[]): void {
    if (this.dataSource !== null) this.raiseFor(this.dataSource, action, ...more);
  }

  /** For a record that the cell may show no more. */
  protected raiseFor(record: Source, action: Action, ...more: unknown[]): void {
    const event = this.events[action];
    if (event) Dispatcher.dispatch(this, event, this.payloadOf(record), ...more);
  }

  private follow(sources: readonly unknown[]): void {
    const next = sources.filter((source) => source instanceof Updater);
    for (const source of this.followed) if (!next.includes(source)) source.offAllCaller(this);
    this.followed = next;
    for (const source of next) {
      source.onUpdate(this, this.redraw);
      if (source instanceof Flagable) source.onFlagChange(this, this.redraw);
    }
  }
}

/** A cell that is as wide as the list it stands in. Its parts keep to its edges. */
export abstract class RecordRow<Source, Data, Action extends string = never> extends RecordCell<Source, Data, Action> {
  override createChildren(): void {
    super.createChildren();
    const { parent } = this;
    if (!(parent instanceof List)) return;
    const [, right, , left] = parseSides(parent.margin);
    if (parent.width > 0) this.width = parent.width - left - right;
  }

  override changeSize(): void {
    super.changeSize();
    if (this.data) this.draw(this.data);
  }
}

/** The first cell of a class that shows in a list and whose record passes the test: what the guide points at. */
export function cellOf<Cell extends RecordCell<unknown, unknown, string>>(
  list: List,
  type: abstract new (...args: never[]) => Cell,
  test: (record: NonNullable<Cell['dataSource']>) => boolean,
): Cell | null {
  const holds = ({ dataSource: record }: Cell) => record !== null && record !== undefined && test(record);
  return list.cells.find((cell): cell is Cell => cell instanceof type && holds(cell)) ?? null;
}
