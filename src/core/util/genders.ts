/** 0 undisclosed, 1 man, 2 woman; also the places on the wheel. */
export const genders = ['保密', '男', '女'] as const;
