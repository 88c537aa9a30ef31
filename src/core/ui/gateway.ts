/** A call of a screen's entry that no view layer was there to answer. */
export interface UiCall {
  /** As in "TipsView.showAlert". */
  entry: string;
  args: unknown[];
}

/** Filled while no view layer is installed: tests read here what the player would have seen. */
export const uiCalls: UiCall[] = [];

const installed = new Map<object, object>();
const names = new Map<object, string>();

/**
 * An entry to the view layer for the layers below it. Calls go to the class that `installView` has named; without one
 * they are recorded and give the answer listed here, or nothing.
 */
export function gateway<T extends object>(name: string, answers: Partial<T> = {}): T {
  const fields = { ...answers };
  const view: T = new Proxy({} as T, {
    get(_, key) {
      const real = installed.get(view);
      if (real && key in real) return Reflect.get(real, key);
      const answer: unknown = Reflect.get(fields, key);
      if (key in fields && typeof answer !== 'function') return answer;
      return (...args: unknown[]) => {
        uiCalls.push({ entry: `${name}.${String(key)}`, args });
        return typeof answer === 'function' ? answer.apply(fields, args) : undefined;
      };
    },
    set(_, key, value) {
      return Reflect.set(installed.get(view) ?? fields, key, value);
    },
  });
  names.set(view, name);
  return view;
}

/** The view layer hands in its own class for a gateway. */
export function installView<T extends object>(view: T, real: T | null): void {
  if (real) installed.set(view, real);
  else installed.delete(view);
}

/** The gateways whose calls lead nowhere. */
export function notInstalled(): string[] {
  return [...names].flatMap(([view, name]) => (installed.has(view) ? [] : name));
}
