/** Behind BaseUrlWithoutApp. */
export const GetHotelPosterUrl = 'generatorNewMiniHotelShareNew';
export const ShareHotelUrl = 'getsaleimg';
export const QuiloCodeRegister = 'member/bindByCodeNumber';
export const getAfLoginActiveArticleListUrl = 'msg/afLogin/getActiveArticleList/';
export const getOrderArticleListUrl = 'msg/afLogin/getOrderArticleList';
export const getAfLoginProductArticleListUrl = 'msg/afLogin/getProductArticleList';
export const OtherMessageReadUrl = '/msg/afLogin/toRead';
export const getUnLoginActiveArticleListUrl = 'msg/unLogin/getActiveArticleList/';
export const getActiveMessageDetailUrl = 'msg/unLogin/getDetail/';
export const getUnLoginProductArticleListUrl = 'msg/unLogin/getProductArticleList';
export const TrainingCourseNewUrl = 'university/v2/getTrainingCourseList/';
export const TrainingUniversity = 'university/v2/list/';
export const ClickLike = 'university/v3/clickLike';
export const TrainingDetailUrl = 'university/v3/detail/';
export const Download = 'university/v3/download';
export const MaterislIndex = 'university/v3/getMaterialIndex/';
export const MaterislIndexLogin = 'university/v3/getMaterialIndexAf/';
