import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { ScreenTable } from '../src/core/navigation/routeTable';

const inCamelCase = (name: string) => name.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase());

const src = join(__dirname, '../src');
const files = [
  ['shell', join(src, 'shell/shellRoutes.ts')] as const,
  ['home', join(src, 'mall/home/routes.ts')] as const,
  ...readdirSync(src).map((part) => [inCamelCase(part), join(src, part, 'routes.ts')] as const),
];

/** Every part of the app that has screens, with its table of them. */
export const screenTables = files
  .filter(([, file]) => existsSync(file))
  .map(([part, file]) => [part, Object.values(require(file) as Record<string, ScreenTable>)[0]!] as const);
