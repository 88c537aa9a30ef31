/** The server's object for all activities of its first weeks. */
export const REMOTE = 'openActivityRO';
