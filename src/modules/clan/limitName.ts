import type { TextInput } from '@/engine';
import { DataUtil } from '@/utils/DataUtil';

/** Keeps what is typed as short as a clan's name. A field raises "input" only once the keyboard has finished composing. */
export function limitName(field: TextInput): void {
  field.on('input', null, () => {
    field.text = DataUtil.fitString(field.text, DataUtil.NAME_WIDTH);
  });
}
