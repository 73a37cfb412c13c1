/** One third-party package that ships with the program. */
export interface LicenseNotice {
  name: string;
  version: string;
  /** The licence's SPDX name, as the package declares it. */
  license: string;
  /** The package's own licence and notice files; null when it carries none. */
  text: string | null;
}
