import { NoDataView } from '../../../components/states/NoDataView';

/** A search that found nothing, and a way to search wider. */
export const NoHotels = ({ onClear }: { onClear?: () => void }) => (
  <NoDataView
    image={require('../../../resource/imgs/hotelEmpty.png') as number}
    text={'非常抱歉，无符合要求的酒店。\n建议您扩大筛选范围'}
    buttonStyle={onClear && { title: '清除筛选', onPress: onClear }}
  />
);
