import type { TextInput } from '@/engine';

/** Belongs to a view's text field and ends with the view: a keyboard that is still open then closes. */
export class TextInputProxy {
  constructor(readonly input: TextInput) {}

  destroy(): void {
    if (this.input.focus) this.input.focus = false;
  }
}
