/**
 * Limits for a password's length, both ends included: 6 and 12 pass, 5 and 13 yield the message.
 */
export const passwordLength = { least: 6, most: 12 };

export function passwordFault({ length }: string): string | undefined {
  return length < passwordLength.least || length > passwordLength.most ? '密码不能少于6位或大于12位' : undefined;
}
