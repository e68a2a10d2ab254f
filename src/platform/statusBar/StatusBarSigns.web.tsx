/** A browser draws no signs above the app. */
export const StatusBarSigns = (_: { light?: boolean }) => null;
