/** Addresses that show each kind of picture, for the contact sheets. */
export const samples: Record<string, string[]> = {
  numbers: ['yellow_88', 'orange_white_52', 'red_yellow_36', 'white_green_40', 'yellow_brown_34_small', 'brown_36'].map(
    (style) => `ui/number/${style}.png`,
  ),
};
