/**
 * Base of a sheet's records. A field's initial value is what counts where the record lacks that column;
 * columns that no field names are there all the same.
 */
export class Template {
  /** Texts pass through this while a template is made. */
  static fieldReplaceDelegate: ((text: string) => string) | null = null;
}
