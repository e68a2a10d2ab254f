/** Pages of the mini-program that an invitation opens. */
export const transitionPage = '/page/oneself/pages/Transition/Transition';
export const festivalPage = '/page/oneself/pages/BrigadeFestival/BrigadeFestival';
