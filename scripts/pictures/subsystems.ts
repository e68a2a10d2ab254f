import type { Pictures } from './art';
export const subsystems: Pictures = {};
