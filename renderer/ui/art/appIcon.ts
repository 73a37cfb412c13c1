/*
 * Passes on the address of the bundled icon as a string.
 */
import iconUrl from '../../../src/assets/icon.svg';

export const appIcon: string = iconUrl;
