/** States of the task to add the game to the platform's home page; in any other it is not there yet. */
export const ADD_HOME_DONE = 2;
export const ADD_HOME_RECEIVED = 3;
