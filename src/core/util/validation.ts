const regionCodes =
  '11 12 13 14 15 21 22 23 31 32 33 34 35 36 37 41 42 43 44 45 46 50 51 52 53 54 61 62 63 64 65 71 81 82 91'.split(' ');
const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];

/** A mainland mobile number; blanks inside do not count. */
export function isPhoneAvailable(text: string): boolean {
  return /^1[3-9]\d{9}$/.test(text.replace(/\s/g, ''));
}

/** The check character of resident identity numbers; only a capital X is one. */
export function checkIDCard(text: unknown): boolean {
  if (typeof text !== 'string' || !/^\d{17}[\dxX]$/.test(text)) return false;
  const sum = weights.reduce((total, weight, i) => total + weight * Number(text[i]), 0);
  return regionCodes.includes(text.slice(0, 2)) && '10X98765432'[sum % 11] === text[17];
}

export function checkEmail(text: string): boolean {
  return /^[\w-]+@([a-zA-Z\d]+\.)+(com|cn|net|org)$/.test(text);
}
