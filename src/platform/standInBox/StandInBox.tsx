/** Phones have the apps themselves. */
export function StandInBox() {
  return null;
}
