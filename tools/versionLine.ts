/** The line in which the game's script says which version it is. The start page hands that to the client. */
export const versionLine = (version: string) => `globalThis.zemVersion = ${JSON.stringify(version)};\n`;
