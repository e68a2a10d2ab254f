export const firstCity = '北京';

/** Tours start from cities; a prefecture of another kind counts as the capital. */
export const departCityOf = (place: string): string => (place.includes('市') ? place.replace('市', '') : firstCity);
