/** Anything from black to yellow: there is next to no blue in it. */
export function getRandomColor(): string {
  const upTo = (most: number) => Math.round(most * Math.random());
  return `rgb(${upTo(255)},${upTo(255)},${upTo(10)})`;
}
