/** On a phone the app runs once. */
export const otherTabs = {
  tellLogout: (_token: string): void => undefined,
  onLogout: (_handler: (token: string) => void): void => undefined,
};
