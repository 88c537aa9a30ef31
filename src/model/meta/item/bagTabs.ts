/** The tabs of the bag by their features, each with the packs whose things it lists and whose red dot it shows. */
export const BAG_TABS: Readonly<Record<number, readonly number[]>> = {
  // Props, recruit cards and tracking maps
  100601: [2, 3, 13],
  // Equipment and devil stones
  100602: [6, 9],
  // Fragments of antiques
  100603: [12],
};
