const FINAL = 5;

/** What a match brings its winner and its loser. Nobody goes on from the final. */
export const outcomesOf = (round: number) => (round === FINAL ? ['奪魁', '亞軍'] : ['晉級', '淘汰']);
