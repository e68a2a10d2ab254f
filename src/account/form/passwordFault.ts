export function passwordFault(password: string): string | undefined {
  return password.length < 6 || password.length > 12 ? '密码不能少于6位或大于12位' : undefined;
}
