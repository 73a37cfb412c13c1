/** Written by the build, in tools/build/licenseNotices.ts. */
declare module 'virtual:license-notices' {
  export const notices: readonly import('#shared/licenseNotice.ts').LicenseNotice[];
}
