import { indexByCode } from './indexByCode.ts';

// Logos are trade marks, so the project carries none. A publisher with the right to use them adds the files.
const byIcao = indexByCode(
  import.meta.glob<string>('../../../src/assets/airlines/*.{png,svg,webp}', { eager: true, import: 'default' }),
);
const bySlug = indexByCode(
  import.meta.glob<string>('../../../src/assets/manufacturers/*.{png,svg,jpg}', { eager: true, import: 'default' }),
);

export function findAirlineLogo(icao: string): string | null {
  return byIcao.get(icao.toUpperCase()) ?? null;
}

function manufacturerSlug(manufacturer: string): string {
  return manufacturer
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
}

export function findManufacturerLogo(manufacturer: string): string | null {
  return bySlug.get(manufacturerSlug(manufacturer).toUpperCase()) ?? null;
}
