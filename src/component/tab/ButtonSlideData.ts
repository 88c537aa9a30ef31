/** A page to slide to. */
export class ButtonSlideData<T = number> {
  readonly name: string;
  readonly type: T;

  constructor({ name, type }: { name: string; type: T });
  constructor(name: string, type: T);
  constructor(first: string | { name: string; type: T }, type?: T) {
    this.name = typeof first === 'string' ? first : first.name;
    this.type = typeof first === 'string' ? type! : first.type;
  }
}
