/** What the bars leave to the pages of the protagonist's screen: the tabs lie above them, the navigation below. */
export const ROOM = { top: 108, bottom: 106 };
