import type { Fields, Updater } from './Updater';

/** One object an id for as long as the game runs: screens keep them while the player's data is loaded anew. */
export class LastingObjects<T extends Updater & { templateId: number }> {
  private readonly objects: Record<number, T> = {};

  constructor(private readonly kind: new () => T) {}

  /** The object without anything that it held before. */
  renew(templateId: number): T {
    const object = (this.objects[templateId] ??= new this.kind());
    object.dropData();
    object.templateId = templateId;
    return object;
  }

  /** The objects of all rows of a sheet, with what the server knows of some of them; it may leave out an empty list. */
  renewAll(
    rows: readonly { id: number }[],
    records: readonly ({ templateId: number } & Fields<T>)[] | null | undefined,
  ): Record<number, T> {
    const table = Object.fromEntries(rows.map(({ id }) => [id, this.renew(id)]));
    for (const record of records ?? []) table[record.templateId]?.setData(record);
    return table;
  }
}
