import { NoDataView } from '../../components/states/NoDataView';
import { useNavigator } from '../../core/screen/contexts';

/** Nothing fits, but a journey can be made to order. */
export function NoTours() {
  const navigator = useNavigator();
  return (
    <NoDataView
      image={require('../../resource/imgs/travel/noTours.png') as number}
      text="很抱歉,没有符合条件的线路产品"
      buttonStyle={{ title: '别灰心,找定制老师,定制专属线路 >', onPress: () => navigator.push('customTourFirst') }}
    />
  );
}
