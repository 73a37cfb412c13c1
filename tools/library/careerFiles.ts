/**
 * Names a career's archive and portrait files after its id.
 */
export const archiveName = (id: string) => `${id}.vlcareer`;
export const portraitName = (id: string) => `${id}.svg`;
