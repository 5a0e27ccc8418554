/** Whether two guids name the same: players and guilds are written with the kind in front, "jituanmain.7", and without. */
export const sameGuid = (a: string, b: string): boolean => a !== '' && b !== '' && bare(a) === bare(b);

const bare = (guid: string) => `${guid ?? ''}`.replace(/^(?:playerdata|jituanmain)\./, '');
