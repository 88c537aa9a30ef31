import type { TextInput } from '@/engine';
import { DataUtil } from '@/utils/DataUtil';

/** Keeps what is typed as short as a name. A field raises "input" only once the keyboard has finished composing. */
export function limitName(field: TextInput, maxWidth: number = DataUtil.NAME_WIDTH): void {
  field.on('input', null, () => {
    field.text = DataUtil.fitString(field.text, maxWidth);
  });
}
