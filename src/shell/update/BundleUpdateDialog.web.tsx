/** In a browser new code comes with the page. */
export const BundleUpdateDialog = (_: object) => null;
