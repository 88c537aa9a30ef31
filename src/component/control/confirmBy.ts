import type { Button, TextInput } from '@/engine';

/** The keyboard's 完成 does what the button does, which the keyboard may cover. */
export function confirmBy(button: Button, field: TextInput): void {
  field.on('enter', null, () => {
    field.focus = false;
    if (!button.disabled) button.event('click');
  });
}
