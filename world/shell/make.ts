/** An element of a page with its fields and children. */
export function make<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  fields: Partial<HTMLElementTagNameMap[K]> = {},
  ...children: (Node | string)[]
): HTMLElementTagNameMap[K] {
  const element = Object.assign(document.createElement(tag), fields);
  element.append(...children);
  return element;
}

/** Puts others in the place of an element's children. Old phones have no word of their own for it. */
export function refill(element: Element, ...children: Node[]): void {
  element.textContent = '';
  element.append(...children);
}

export const byId = <T extends HTMLElement>(id: string) => document.getElementById(id) as T;
