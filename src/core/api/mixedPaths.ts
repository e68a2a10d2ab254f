/** Asked on the main host by some screens and on the shop host by others. */
export const OrderDetailUrl = 'member/orderDetail';
export const UpdateUrl = 'app/index/version';
export const GetRecodeInfo = 'member/v4/getParentInfo';
export const GoodsListUrl = 'mall/goodsList';
export const shopOrderConfirm = 'app/member/mallVerifyorder';
export const overseaHotelPayUrl = 'iHotel/order/pay/';
