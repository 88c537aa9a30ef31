/** Who waits on a floor of a tower, or in a circle of the elements. */
export interface Guard {
  /** The row of "pvePoint", from which his own rows follow. */
  point: number;
  name: string;
  figure: number;
  level: number;
  /** How many of his kind stand beside him. */
  men: number;
  /** 1 to 5. */
  element?: number;
  /** What the fight demands, when it is told. */
  goal?: string;
}
