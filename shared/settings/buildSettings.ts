/** What a publisher fixes at build time. A feature whose setting is empty makes no request and offers no link. */
export interface BuildSettings {
  /** Who publishes this build, as the legal documents name them. */
  publisher: string;
  /** The publisher's site, where the program can be downloaded again. */
  websiteUrl: string;
  /** Where the Bridge program can be downloaded. */
  bridgeUrl: string;
  /** Key of the map tile service. */
  esriKey: string;
  /** Folder of the release feed; the update policy lies beside it. */
  updateFeedUrl: string;
  careerLibraryUrl: string;
  feedbackUrl: string;
  feedbackApiKey: string;
  analyticsUrl: string;
  analyticsAppId: string;
  /** Not a secret: every build shares it so that careers move between PCs. */
  archiveKeyMaterial: string;
}

declare global {
  /** Written into the bundles by the build, and set by the development tooling. */
  var VELANTRA_BUILD: Partial<BuildSettings> | undefined;
}

export const BUILD_SETTINGS: BuildSettings = {
  publisher: '',
  websiteUrl: '',
  bridgeUrl: '',
  esriKey: '',
  updateFeedUrl: '',
  careerLibraryUrl: '',
  feedbackUrl: '',
  feedbackApiKey: '',
  analyticsUrl: '',
  analyticsAppId: '',
  archiveKeyMaterial: 'velantra-career-archive-v1-q7Zk3mT9xR2bVn8H',
  ...globalThis.VELANTRA_BUILD,
};
