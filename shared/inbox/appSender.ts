/** Signs the letters that come from the application itself. The reading pane gives them its icon for a portrait. */
export const APP_SENDER_ORG = 'Velantra';
