import type { Button, TextInput } from '@/engine';

/** The keyboard's 完成 does what the button does, which the keyboard may cover: a click, unless it is to ask before it pays. */
export function confirmBy(button: Button, field: TextInput, press: () => unknown = () => button.event('click')): void {
  field.on('enter', null, () => {
    field.focus = false;
    if (!button.disabled) press();
  });
}
