/** A page to slide to. */
export class ButtonSlideData {
  readonly name: string;
  readonly type: any;

  constructor({ name, type }: { name: string; type: any });
  constructor(name: string, type: any);
  constructor(first: string | { name: string; type: any }, type?: any) {
    this.name = typeof first === 'string' ? first : first.name;
    this.type = typeof first === 'string' ? type : first.type;
  }
}
