import { Button } from '../ui/Button';
import { measureTextWidth } from './TextBlock';

/** Space between a button's label and its edges, unless its parameters say otherwise. */
const PADDING_X = 28;
const PADDING_Y = 16;

/** Gives a button of a text its look, and may change its parameters, which stand in the text's markup. */
export type ButtonHook = (button: Button, params: Record<string, string>) => void;

const hooks = new Map<string, ButtonHook>();

/** From now on the hook settles the look of all buttons in texts that have this key. */
export function registerButtonHook(key: string, hook: ButtonHook): void {
  hooks.set(key, hook);
}

/** A button that stands in a line of text, as large as its label. `grid` says how its skin stretches to that. */
export function makeInlineButton(key: string, params: Record<string, string>): Button {
  const button = new Button();
  button.label = params.label ?? '';
  button.labelSize = Number(params.labelSize) || 22;
  button.sizeGrid = params.grid ?? '';
  if (params.skin) button.skin = params.skin;
  hooks.get(key)?.(button, params);
  const { label, labelSize, labelFont, labelBold } = button;
  const paddingY = Number(params.paddingV ?? PADDING_Y) || 0;
  return button.size(
    measureTextWidth(label, labelSize, labelFont, labelBold) + PADDING_X * 2,
    labelSize + paddingY * 2,
  );
}
