export const CATALOG_FILE = 'index.json';
export const PORTRAITS_FOLDER = 'portraits';

export const archiveName = (id: string) => `${id}.vlcareer`;
export const portraitName = (id: string) => `${id}.svg`;
