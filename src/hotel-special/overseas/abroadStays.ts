import { staysAhead } from '../../hotel/shared/StayChoice';

/** Abroad the first night is tomorrow's. */
export const abroadStays = staysAhead(1);
