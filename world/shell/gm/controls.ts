// What the tabs of the operators' page are made of.
import { byId, make } from '../make';

type Child = Node | string;

/** Says how the last thing went. */
export function report(text: string, failed = false) {
  Object.assign(byId('status'), { textContent: text, className: failed ? 'failed' : '' });
}

/** Waits for what it has started, and reports on it. */
export function action(label: string, run: () => unknown): HTMLButtonElement {
  const button = make('button', {}, label);
  button.onclick = async () => {
    button.disabled = true;
    report('');
    try {
      await run();
      report(`${label}：完成`);
    } catch (fault) {
      report((fault as Error).message, true);
    }
    button.disabled = false;
  };
  return button;
}

export const heading = (title: string) => make('h2', {}, title);
export const note = (text = '') => make('p', {}, text);
export const row = (...children: Child[]) => make('div', { className: 'row' }, ...children);

export const line = (title: string, ...children: Child[]) =>
  make('div', { className: 'line' }, make('span', {}, title), ...children);

export const numberField = (value: number) => make('input', { type: 'number', value: String(value) });

/** Shows what came back, for reading and copying. */
export const output = () => make('textarea', { readOnly: true, placeholder: ' ' });

export function checkBox(title: string, checked: boolean, changed: (checked: boolean) => Promise<unknown>) {
  const box = make('input', { type: 'checkbox', checked, ariaLabel: title });
  box.onchange = () => changed(box.checked).catch((fault) => report(fault.message, true));
  return line(title, box);
}

/** A moment, as the clock of this device shows it. */
export function timeField(time: number) {
  const lead = -new Date(time).getTimezoneOffset() * 60_000;
  const field = make('input', { type: 'datetime-local', value: new Date(time + lead).toISOString().slice(0, 16) });
  return { field, time: () => new Date(field.value).getTime() };
}

/** The entries of a list. One that was too long ends with a mark in their place. */
export function entriesOf(list: any[]): any[] {
  if (list.some((entry) => typeof entry === 'string')) report('清單太長，只顯示前面一段', true);
  return list.filter((entry) => entry?.key !== undefined);
}

export function choice(list: any[], textOf: (entry: any) => string = ({ name }) => name): HTMLSelectElement {
  return make('select', {}, ...entriesOf(list).map((entry) => make('option', { value: entry.key }, textOf(entry))));
}

/** Takes an id, and finds it by its name as well. */
export function search(id: string, names: string[], placeholder: string) {
  const field = make('input', { placeholder });
  field.setAttribute('list', id);
  const options = make('datalist', { id }, ...names.map((value) => make('option', { value })));
  const found = () => names.find((name) => field.value && name.includes(field.value)) ?? field.value;
  return { nodes: [field, options], id: () => Number.parseInt(found(), 10) || 0 };
}

/** The game's markup as plain text. Nothing in it is ever part of this page. */
export const plainText = (markup: string) =>
  new DOMParser().parseFromString(markup.replace(/<br\s*\/?>/g, '\n'), 'text/html').body.textContent;
